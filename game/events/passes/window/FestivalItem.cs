/// <summary>An award of a festival.</summary>
public sealed class FestivalItem : PassItem
{
    /// <summary>A locked card may have the tag that buys the pass.</summary>
    protected override bool HasTag => base.HasTag || (IsVip && ((FestivalData)Pass).Offers(Node));

    protected override void Explain()
    {
        var title = State == itemState.locked ? "IDS_COMMON_FESTIVAL_WIN_4" : "IDS_COMMON_FESTIVAL_WIN_5";
        EventSystem.Instance.PushEvent(EventNames.EVENT_FESTIVAL_OPENTIP, Object, title, Awards);
    }

    /// <summary>The picture of five needs no number.</summary>
    protected override string AmountOf(GameItemConf award) => ItemIconControl.HasSecondIcon(award) ? "" : base.AmountOf(award);
}
