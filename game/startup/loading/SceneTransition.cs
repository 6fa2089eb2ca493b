/// <summary>The change of scene that a button of this object starts.</summary>
public sealed class SceneTransition : Component
{
    public string scene { get; set; } = Transition.NoScene;

    /// <summary><see cref="Transition.TakesOver"/> keeps the loading screen of the open scene; any other value fades one in.</summary>
    public int BgType { get; set; }

    public float duration { get; set; } = 1;
    public Color color { get; set; } = Color.Black;

    public void SetMapName(string name) => scene = name;

    /// <inheritdoc cref="Transition.LoadLevel"/>
    public void PerformTransition(SceneObject? loading = null, string OpenWin = "", bool showLoading = true)
    {
        DebugWrap.Log($"PerformTransition {scene}", debugLogColor.white);
        Transition.LoadLevel(scene, duration, color, loading, BgType, OpenWin, showLoading);
    }
}
