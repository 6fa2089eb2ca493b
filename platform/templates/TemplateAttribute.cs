namespace Zintaro.Platform;

/// <summary>Makes a static method the template of that key or path: <c>[Template("UI/Shop")] static void Furnish(SceneObject made)</c>.</summary>
/// <remarks>A method that serves several keys may take the key as a second, text parameter.</remarks>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string key) : Attribute
{
    public string Key { get; } = key;
}
