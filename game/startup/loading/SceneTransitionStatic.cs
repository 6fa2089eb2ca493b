/// <summary>The change of scene for code that has no <see cref="SceneTransition"/> of its own.</summary>
public sealed class SceneTransitionStatic : Singleton<SceneTransitionStatic>
{
    public string scene { get; set; } = Transition.NoScene;

    /// <inheritdoc cref="SceneTransition.BgType"/>
    public int BgType { get; set; }

    public float duration { get; set; } = 0.5f;
    public Color color { get; set; } = new(125 / 255f, 220 / 255f, 254 / 255f);

    public void SetMapName(string name) => scene = name;

    /// <inheritdoc cref="Transition.LoadLevel"/>
    public void PerformTransition(SceneObject? loading = null, string OpenWin = "") => Transition.LoadLevel(scene, duration, color, loading, BgType, OpenWin);
}
