namespace Zintaro.Platform;

/// <summary>A named way to furnish a scene object.</summary>
public sealed class Template(string name, Action<SceneObject> furnish)
{
    public string Name { get; } = name;

    public void Furnish(SceneObject made) => furnish(made);
}
