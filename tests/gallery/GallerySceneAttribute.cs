namespace Zintaro.Gallery;

/// <summary>Makes a static method that takes a <see cref="Platform.World"/> a scene that can be opened by its name.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class GallerySceneAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
