namespace VoZurovaRevevo.Core;

/// <summary>Makes objects from templates by their path.</summary>
public static class AssetManager
{
    public static SceneObject? LoadAndInstantiateGo(string path) => SceneObjectWrap.Instantiate(AssetLoader.LoadTemplate(path));
}
