/// <summary>The window of a festival. It has no template yet.</summary>
public sealed class FestivalPopupControl : Component
{
    public GameEnum.switchType Festival { get; private set; }

    public bool ShowsHelp { get; private set; }

    public void SetFestivalId(GameEnum.switchType id) => Festival = id;

    public void HelpClick() => ShowsHelp = true;
}
