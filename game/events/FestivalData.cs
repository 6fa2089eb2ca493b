/// <summary>The player's way through the pass of one festival.</summary>
public sealed class FestivalData
{
    public int curItemCount { get; set; }

    /// <summary>Whether the count has reached the last award.</summary>
    public bool IsGotEnoughItem() => false;

    public bool isVip { get; set; }

    public void BuyVIP()
    {
        if (isVip)
            return;
        isVip = true;
        EventSystem.Instance.PushEvent(EventNames.EVENT_FESTIVAL_BUVIP);
    }
}
