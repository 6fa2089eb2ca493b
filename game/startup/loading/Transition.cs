/// <summary>Changes the scene behind a loading screen.</summary>
public sealed class Transition : Component
{
    public const string NoScene = "<Insert scene name>";

    /// <summary>The windows that can open on arrival.</summary>
    public const string Tower = "tower", ShopLife = "ShopLife";

    /// <summary>The <c>BgType</c> of a scene that shows a loading screen already.</summary>
    public const int TakesOver = 1;

    /// <summary>Leaves the open scene for another. Duration, colour and loading object have no effect.</summary>
    public static void LoadLevel(
        string scene, float duration = 0, Color color = default, SceneObject? loading = null, int BgType = 0, string OpenWin = "", bool showLoading = true)
    {
        GameScenes.Define();
        World.Current.Scenes.Open(scene);
    }
}
