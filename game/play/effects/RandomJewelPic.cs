namespace VoZurovaRevevo.Triple;

/// <summary>Shows any one of several pictures.</summary>
public sealed class RandomJewelPic : Component
{
    public IReadOnlyList<Sprite?> sprites { get; set; } = [];

    public void randomChangePic()
    {
        if (sprites.Count > 0 && Get<SpriteView>() is { } view)
            view.Sprite = sprites[World.Sparkle.Range(0, sprites.Count)];
    }

    protected override void OnStart() => randomChangePic();
}
