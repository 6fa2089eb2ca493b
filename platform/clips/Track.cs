namespace Zintaro.Platform;

/// <summary>What a clip does to one trait of its object, or of the child at a path.</summary>
abstract class Track(string? child, float length)
{
    public string? Child { get; } = child;

    public float Length { get; } = length;

    public abstract void Show(SceneObject target, float time);
}
