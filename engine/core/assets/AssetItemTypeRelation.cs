namespace VoZurovaRevevo.Core;

/// <summary>Names the elements that certain assets belong to, so that a level without them need not make those ahead.</summary>
public sealed class AssetItemTypeRelation
{
    /// <summary>The pairs as they were written; the first of a key counts.</summary>
    public List<AssetKey2ItemType> asset { get; } = [];

    public Dictionary<string, GameEnum.itemType> dict { get; } = [];

    public void Init()
    {
        dict.Clear();
        foreach (var pair in asset)
            dict.TryAdd(pair.key, pair.itemType);
    }

    public AssetKey2ItemType? GetFromList(string key) => key.Length == 0 ? null : asset.Find(pair => pair.key == key);

    /// <summary>The element of an asset, NONE when it belongs to all.</summary>
    public GameEnum.itemType Get(string key)
    {
        if (!dict.TryGetValue(key, out var type) && GetFromList(key) is { } pair)
            dict[key] = type = pair.itemType;
        return type;
    }

    public sealed record AssetKey2ItemType(string key, GameEnum.itemType itemType);
}
