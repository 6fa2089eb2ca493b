using static CrownRankingDlgControl;

/// <summary>The map's button for the rankings.</summary>
public sealed class CrownRankingBtnControl : Component
{
    public const string Caption = "IDS_CROWN_RANKING_6";

    public LocalizationText timeText { get; set; } = null!;

    public SceneObject lastTimeGo => timeText.Object;

    public void OnClick() =>
        EventSystem.Instance.PushEvent(EventNames.EVENT_OPEN_CROWNRANKING, WindowType.StarRanking, CrownRankingType.TotalRanking);

    /// <summary>Writes the time that the crown event has left in the place of the caption.</summary>
    public void UpdateContent()
    {
        timeText.IsOpenLocalize = false;
        timeText.Text = TripleGameData.ChangeTimeToString(ActivityData.Instance.switchRuntimeMan.GetCrownRankingCloseTime());
    }

    protected override void OnStart()
    {
        lastTimeGo.Active = true;
        timeText.Text = Localization.Get(Caption);
    }
}
