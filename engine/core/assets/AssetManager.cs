namespace VoZurovaRevevo.Core;

/// <summary>Makes objects from templates by their path.</summary>
public sealed class AssetManager : Component
{
    const string TEMPLATE_NAME = "Logic/Base/AssetManager";

    /// <summary>It holds nothing of its own: <see cref="EngineAssetManager"/> finds every asset by its key.</summary>
    public static AssetManager Instance => Known<AssetManager>.Or(Create);

    public static SceneObject? LoadAndInstantiateGo(string path) => SceneObjectWrap.Instantiate(AssetLoader.LoadTemplate(path));

    protected override void OnWake() => Object.Survives = true;

    [Template(TEMPLATE_NAME)]
    static void Furnish(SceneObject made) => made.Add<AssetManager>();

    static AssetManager Create()
    {
        var made = LoadAndInstantiateGo(TEMPLATE_NAME)!;
        made.Name = "Singleton of AssetManager";
        return made.Get<AssetManager>()!;
    }
}
