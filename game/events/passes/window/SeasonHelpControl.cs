/// <summary>The help of the season pass. The season's window is told when it has closed.</summary>
public sealed class SeasonHelpControl : PassHelpControl
{
    public const string Window = "seasonTutoril";

    protected override void OnClosed() => EventSystem.Instance.PushEvent(EventNames.EVENT_SEASON_HELP_CLOSE);

    [Template(Window)]
    static void FurnishWindow(SceneObject made) => new SeasonHelpControl().Furnish(made, "ticket");
}
