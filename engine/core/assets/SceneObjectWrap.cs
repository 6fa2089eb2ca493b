using System.Diagnostics.CodeAnalysis;

namespace VoZurovaRevevo.Core;

/// <summary>Makes objects from templates, where a missing template makes none.</summary>
public static class SceneObjectWrap
{
    [return: NotNullIfNotNull(nameof(template))]
    public static SceneObject? Instantiate(Template? template) => SceneObject.From(template);

    /// <summary>Makes the object at a place in the world, turned by <paramref name="rotation"/> degrees.</summary>
    [return: NotNullIfNotNull(nameof(template))]
    public static SceneObject? Instantiate(Template? template, Vector3 position, float rotation = 0)
    {
        var made = SceneObject.From(template, at: position);
        if (made is not null)
            made.LocalRotation += rotation;
        return made;
    }

    public static void Destroy(SceneObject? go) => go?.Destroy();
}
