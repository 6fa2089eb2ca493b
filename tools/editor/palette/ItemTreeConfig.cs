namespace ZintaroTools;

/// <summary>The tabs and icons of the palette.</summary>
public static class ItemTreeConfig
{
    public static Dictionary<int, FileInfoInFolder> fileInfoInFolderDict => [];

    public static void LoadFilesInFolder()
    {
    }

    public static void Load()
    {
    }
}
