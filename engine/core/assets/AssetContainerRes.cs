namespace VoZurovaRevevo.Core;

/// <summary>Assets by their keys, in the order in which they were added; of two with one key the first counts.</summary>
public sealed class AssetContainerRes
{
    readonly List<AssetInfo> _asset = [];
    readonly Dictionary<string, AssetInfo> _dict = [];

    public IReadOnlyList<AssetInfo> asset => _asset;

    /// <summary>The first asset of that key, or null.</summary>
    public AssetInfo? Get(string key) => _dict.GetValueOrDefault(key);

    /// <inheritdoc cref="Get"/>
    public AssetInfo? GetFromList(string key) => Get(key);

    /// <summary>What is made ahead of a level.</summary>
    public List<AssetInfo> GetPreLoadAsset() => _asset.FindAll(static info => info.preLoadCount > 0);

    /// <summary>Adds an asset; false without a key or an asset.</summary>
    public bool Set(string key, object? obj, int pPoolSize = 0, int pPreloadCount = 0)
    {
        if (key.Length == 0 || obj is null)
            return false;
        var info = new AssetInfo(key, obj, pPoolSize, pPreloadCount);
        _asset.Add(info);
        _dict.TryAdd(key, info);
        return true;
    }

    /// <summary>Puts another asset under a key that is there, whose counts stay, or adds it.</summary>
    public bool AddOrModify(string key, object? obj, int pPoolSize = 0, int pPreloadCount = 0)
    {
        if (Get(key) is not { } old)
            return Set(key, obj, pPoolSize, pPreloadCount);
        _asset[_asset.IndexOf(old)] = _dict[key] = old with { obj = obj };
        return true;
    }
}
