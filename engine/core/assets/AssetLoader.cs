namespace VoZurovaRevevo.Core;

/// <summary>Finds shipped templates, pictures and texts by their path. The component in the scene fetches pictures from elsewhere.</summary>
public sealed class AssetLoader : Component
{
    public const string defaultIcon = "game/level/icon/default";

    readonly AssetCache _assetCache = AssetCache.Instance;

    public static AssetLoader Instance => Known<AssetLoader>.Or(
        static () => World.Current.Scenes.FindAny<AssetLoader>() ?? new SceneObject(nameof(AssetLoader)).Add<AssetLoader>());

    public static Template? LoadTemplate(string name) => World.Current.Templates.Find(name);

    /// <summary>Whatever ships under that path: a template, a text or a picture.</summary>
    public static object? LoadObject(string name)
    {
        if (Templates.Keys.Contains(name))
            return LoadTemplate(name);
        return World.Current.Files.ReadContent(name) is { } file ? AssetSyncLoader.Text(file) : PictureNames.Find(name);
    }

    /// <summary>The picture, or the default icon when there is none.</summary>
    public static Sprite? LoadSprite(string name) => PictureNames.Find(name) ?? PictureNames.Find(defaultIcon);

    public static string? LoadAsset(string name) => AssetSyncLoader.LoadTextFileFromStreamingAsset(name);

    /// <summary>A text, deciphered if it was enciphered with the build's key.</summary>
    public static string? LoadTxtAsset(string name, bool encrypt) => encrypt ? AESEncrypt.AesDecrypt(LoadAsset(name)) : LoadAsset(name);

    /// <summary>Hands over a picture from elsewhere: at once when <see cref="AssetCache"/> has it, else when it was fetched.</summary>
    public void LoadSpriteSync(string name, Action<object?> callBack)
    {
        if (name.Length == 0)
            return;
        if (_assetCache.GetSprite(name) is { } known)
        {
            callBack(known);
            return;
        }

        LoadSpriteAddress(name, fetched =>
        {
            _assetCache.AddSprite(name, fetched as Sprite);
            callBack(fetched);
        });
    }

    /// <summary>Fetches a picture from elsewhere. All pictures ship with the game, so the call never comes.</summary>
    public void LoadSpriteAddress(string name, Action<object?> callback)
    {
    }
}
