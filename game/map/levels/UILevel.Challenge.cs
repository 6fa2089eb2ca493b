/// <content>The marker of a challenge's award.</content>
public sealed partial class UILevel
{
    public void ChallengeLevelAwardClick()
    {
        var tip = Map.ChallengeLevelAwardShowPrefab;
        tip.Active = AwardBtn is [not null, ..];
        if (AwardBtn is [{ } marker, ..])
        {
            tip.Position = marker.Position + Map.Unit * new Vector3(-1, 1, 0);
            tip.Get<ChallengeLevelAwardControl>()!.init(level);
        }

        EventSystem.Instance.PlaySound("UI_CoinSpend");
    }
}
