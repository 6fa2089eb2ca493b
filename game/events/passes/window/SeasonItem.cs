/// <summary>An award of the season. Random coins hide in a chest on the card, and come in the gift box.</summary>
public sealed class SeasonItem : PassItem
{
    protected override bool HidesAwards => Awards.Count > 1 || HasRandomCoins;

    protected override bool OpensChest => base.OpensChest && !HasRandomCoins;

    bool HasRandomCoins => Awards.Exists(static award => award.id == (int)GameEnum.propsType.randomGold);

    protected override void Explain()
    {
        var isLocked = State == itemState.locked;
        var title = isLocked ? "IDS_COMMON_SEASON_WIN_4" : "IDS_COMMON_SEASON_WIN_5";
        if (isLocked && Node.index == 0)
            EventSystem.Instance.PushEvent(EventNames.EVENT_SEASON_OPEN_BUVIP_DLG);
        else
            EventSystem.Instance.PushEvent(EventNames.EVENT_SEASON_OPENTIP, new AwardTip(Object, title, Awards, Awards.Count == 1 && HasRandomCoins));
    }
}
