namespace VoZurovaRevevo.Triple;

/// <summary>Finds the file of a level and turns it into one.</summary>
public static class LevelLoader
{
    public const string LEVEL_FILE_PATH = $"{Folder}/{{0}}.json";
    public const string LEVEL_B_FILE_PAHT = $"{BranchFolder}/{{0}}.json";

    /// <summary>All levels in one file, as devices get them.</summary>
    public const string LEVEL_AB_NAME = "qvl.zip";

    public const string Folder = "Levels";

    /// <summary>Holds the other variants of levels that are tested against each other.</summary>
    internal const string BranchFolder = "Levels_B";

    /// <summary>Where <see cref="LEVEL_AB_NAME"/> holds the folders of levels.</summary>
    const string BundledFolder = "Assets/BuildTemp/";

    /// <summary>The level that the editor tries out: while it is set, every level is this one.</summary>
    public static N_LevelConfig? LevConfigEditing
    {
        get => World.Current.Get<Edited>().Level;
        set => World.Current.Get<Edited>().Level = value;
    }

    /// <summary>The levels of <see cref="LEVEL_AB_NAME"/>, opened when the first is asked for; null when there are none.</summary>
    public static AssetBundle? levelAB => World.Current.Get<Bundled>().Levels;

    static string WorkFolder => QvMapDataDelegate.Instance.getLevelWorkDir();

    public static void SetEditingLevConfig(N_LevelConfig? levConfig) => LevConfigEditing = levConfig;

    /// <summary>The level with its tuning; null, and a line in the log, when there is no valid file.</summary>
    /// <param name="binary">Whether the text was scrambled with the build's key.</param>
    public static N_LevelConfig? LoadLevelConfig(int id, LevelFormat levelFormat = LevelFormat.Json, bool binary = false, bool inEditor = false)
    {
        if (LevConfigEditing is { } edited)
        {
            edited.InitVisibleBox();
            return edited;
        }

        // A designer may have tuned the levels since the last one was loaded.
        if (QvGameData.isEditor && !inEditor)
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_LOAD_LEVEL_PROPERTY);
        var hooks = ConfigManagerHandle.Instance;
        if (Read(id, hooks.levelResMan_GetLevelRes(id), levelFormat, binary, inEditor) is not { } config)
            return null;
        if (hooks.levelPropertyConfMan_GetInfo(id) is { } tuning)
            config.baseConfig.Tune(tuning);
        return config;
    }

    /// <summary>The text of a file in the editor's folder, among the shipped ones or in <see cref="levelAB"/>; nothing when it can't be read.</summary>
    /// <remarks>With <paramref name="encrypt"/> the file is one that was scrambled with the build's key.</remarks>
    public static string? LoadText(string path, LevelFormat levelFormat, bool inEditor, bool encrypt)
    {
        var text = levelFormat == LevelFormat.Bundle ? levelAB?.LoadText(path)
            : inEditor ? FileIO.LoadData($"{WorkFolder}/{path}") : AssetSyncLoader.LoadTextFileFromStreamingAsset(path);
        return encrypt && text is not null ? ReplaceEncrypt.Decrypt(text) : text;
    }

    /// <summary>Opens a shipped file that holds others; null, and a line in the log, when that fails.</summary>
    public static AssetBundle? LoadAssetBundle(string n)
    {
        try
        {
            if (World.Current.Files.ReadContent(n) is { } file)
                return new AssetBundle(file);
        }
        catch (InvalidDataException)
        {
            // Logged below.
        }

        DebugWrap.LogError("Failed to load AssetBundle!" + n);
        return null;
    }

    /// <summary>Whether a name from a list is that of a file and can't lead elsewhere.</summary>
    public static bool IsPlainName(string name)
    {
        foreach (var letter in name)
            if (!char.IsLetterOrDigit(letter) && letter is not ('_' or '-' or '.' or ' '))
                return false;
        return name.Length > 0 && name[0] != '.';
    }

    /// <summary>The lines of a list that stands beside the level files; none when the file is missing.</summary>
    internal static IEnumerable<string> ReadList(string fileName, bool inEditor, string folder)
    {
        var text = LoadText(inEditor ? fileName : $"{folder}/{fileName}", LevelFormat.Json, inEditor, encrypt: false) ?? "";
        return text.Split('\n').Select(line => line.TrimEnd('\r')).Where(line => line.Length > 0);
    }

    internal static bool WriteList(string fileName, bool isWhole, IEnumerable<string> lines)
    {
        if (isWhole)
            return FileIO.SaveToFile($"{WorkFolder}/{fileName}", lines);
        DebugWrap.LogError($"{fileName} is not saved: it was not read whole, and saving would lose its other lines.");
        return false;
    }

    static N_LevelConfig? Read(int id, string name, LevelFormat levelFormat, bool binary, bool inEditor)
    {
        var isBundled = levelFormat == LevelFormat.Bundle;
        var path = string.Format(inEditor && !isBundled ? "{0}.json" : QvMapDataDelegate.Instance.getLevelFileFolder(id), name);
        var fault = "";
        try
        {
            if (IsPlainName(name) && LoadText(isBundled ? BundledFolder + path : path, levelFormat, inEditor, binary) is { Length: > 0 } text)
                return new N_LevelConfig(text);
        }
        catch (Exception e) when (e is FormatException or InvalidDataException)
        {
            fault = " " + e.Message;
        }

        DebugWrap.LogError($"Load lev {id} failed!{fault}");
        return null;
    }

    sealed class Bundled
    {
        public AssetBundle? Levels { get; } = LoadAssetBundle(LEVEL_AB_NAME);
    }

    sealed class Edited
    {
        public N_LevelConfig? Level { get; set; }
    }
}
