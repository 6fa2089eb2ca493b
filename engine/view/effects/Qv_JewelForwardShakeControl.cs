namespace VoZurovaRevevo.Triple;

/// <summary>The two pieces of an effect in which they circle each other.</summary>
public sealed class Qv_JewelForwardShakeControl : Component
{
    public SpriteView First { get; set; } = null!;

    public SpriteView Second { get; set; } = null!;

    public void Init(Sprite? first, Sprite? second) => (First.Sprite, Second.Sprite) = (first, second);
}
