namespace VoZurovaRevevo.Core;

/// <summary>Answers shipped templates, pictures and texts by their path.</summary>
public static class AssetLoader
{
    public const string defaultIcon = "game/level/icon/default";

    public static Template? LoadTemplate(string name) => World.Current.Templates.Find(name);

    /// <summary>The picture, or the default icon when there is none.</summary>
    public static Sprite? LoadSprite(string name) => PictureNames.Find(name) ?? PictureNames.Find(defaultIcon);

    public static string? LoadAsset(string name) => AssetSyncLoader.LoadTextFileFromStreamingAsset(name);

    /// <summary>A text, deciphered if it was enciphered with the build's key.</summary>
    public static string? LoadTxtAsset(string name, bool encrypt) => encrypt ? AESEncrypt.AesDecrypt(LoadAsset(name)) : LoadAsset(name);
}
