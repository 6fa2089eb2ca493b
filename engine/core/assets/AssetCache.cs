namespace VoZurovaRevevo.Core;

/// <summary>Keeps pictures that did not ship with the game, by name; the first of a name stays.</summary>
public sealed class AssetCache : Singleton<AssetCache>
{
    readonly ObjectCache<Sprite> spriteCache = new();

    public void AddSprite(string name, Sprite? s) => spriteCache.Set(name, s);

    public Sprite? GetSprite(string name) => spriteCache.Get(name);
}
