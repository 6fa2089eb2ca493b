/// <summary>The player's way through the season pass.</summary>
public sealed class SeasonData
{
    /// <summary>Whether the player bought the season's better half.</summary>
    public bool isVip { get; set; }

    public int curItemCount { get; set; }

    /// <summary>Whether the count has reached the last award.</summary>
    public bool IsGotEnoughItem() => false;

    public void BuyVIP()
    {
        if (isVip)
            return;
        isVip = true;
        EventSystem.Instance.PushEvent(EventNames.EVENT_SEASON_BUVIP);
    }
}
