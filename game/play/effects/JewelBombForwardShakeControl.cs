/// <summary>Names the animated body of an effect of two bombs, and its clips.</summary>
public sealed class JewelBombForwardShakeControl : Component
{
    public SceneObject? SkeletonAnimObj { get; set; }

    public string[] AniName { get; } = [.. Enumerable.Repeat("animation", 5)];
}
