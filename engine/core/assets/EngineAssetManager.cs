namespace VoZurovaRevevo.Core;

/// <summary>Finds templates, pictures and sounds by key, and keeps effects for their next use.</summary>
/// <remarks>What <see cref="container"/> does not hold is looked up among all that ships under that name.</remarks>
public sealed class EngineAssetManager : MonoSingleton<EngineAssetManager>
{
    readonly ObjectNotActivatedPool goPool = new();

    public AssetContainerRes container { get; set; } = new();

    /// <summary>The elements that certain assets belong to.</summary>
    public IReadOnlyDictionary<string, GameEnum.itemType> relations { get; set; } = new Dictionary<string, GameEnum.itemType>();

    public AssetInfo? GetAssetInfo(string key)
    {
        var info = container.Get(key);
        if (info is null && QvGameData.isShowWaiting)
            DebugWrap.LogWarning($"Can't find assetinfo. key is {key}");
        return info;
    }

    public Template? GetTemplate(string key) => Get<Template>(key) ?? World.Templates.Find(key);

    public Sprite? GetSprite(string key) => Get<Sprite>(key) ?? PictureNames.Find(key);

    /// <summary>What <see cref="GetSprite"/> answers: here every picture is a part of a page.</summary>
    public Sprite? GetTexture2D(string key) => GetSprite(key);

    public Material? GetMaterial(string key) => Get<Material>(key) ?? (GetSprite(key) is { } sprite ? new Material(sprite) : null);

    public SoundClip? GetAudio(string key) => Get<SoundClip>(key) ?? World.Sounds.Clip(key);

    public SpriteAtlas? GetSpriteAtlas(string key) => Get<SpriteAtlas>(key);

    /// <summary>An object of that key: one that sleeps in the pool, if it may come from there, or a new one.</summary>
    /// <remarks>Whoever takes one wakes it, and gives it back by letting it sleep.</remarks>
    public SceneObject? GetSceneObject(string key, bool getFromPool)
    {
        if (getFromPool && goPool.Get(key) is { } pooled)
            return pooled;
        var made = SceneObjectWrap.Instantiate(GetTemplate(key));
        if (made is not null && goPool.CanStore(key, container.Get(key)?.poolSize ?? 0))
            goPool.Store(key, made);
        return made;
    }

    /// <summary>Makes ahead what a level with these elements will need.</summary>
    public void PreLoad(IReadOnlyCollection<GameEnum.itemType> levelItems)
    {
        foreach (var info in container.GetPreLoadAsset())
        {
            if (relations.TryGetValue(info.key, out var type) && (type == GameEnum.itemType.NONE || !levelItems.Contains(type)))
                continue;
            for (var i = 0; i < info.preLoadCount; i++)
                if (GetSceneObject(info.key, getFromPool: false) is { } made)
                    made.Active = false;
        }
    }

    /// <summary>Logs nothing: what the container lacks may be packed content, and that is reported where it is missing too.</summary>
    T? Get<T>(string key) where T : class => container.Get(key)?.obj as T;
}
