namespace VoZurovaRevevo.Core;

/// <summary>Pictures that belong together, by names that only they need to tell apart.</summary>
public sealed class SpriteAtlas(string name, Func<string, Sprite?> find)
{
    public string name { get; } = name;

    public Sprite? GetSprite(string sprite) => find(sprite);
}
