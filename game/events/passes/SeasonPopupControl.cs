/// <summary>The window of the season pass. It has no template yet.</summary>
public sealed class SeasonPopupControl : Component
{
    /// <summary>Whether the pass is offered when the help has been read.</summary>
    public bool autoOpenBuyVipDlg { get; set; }

    public bool ShowsHelp { get; private set; }

    public void HelpClick() => ShowsHelp = true;
}
