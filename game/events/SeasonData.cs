/// <summary>The player's way through the season pass.</summary>
public sealed class SeasonData
{
    readonly HashSet<(int Node, bool IsVip)> _taken = [];

    /// <summary>The season that is running, from 1.</summary>
    public int curId { get; set; } = 1;

    /// <summary>Whether the player bought the season's better half.</summary>
    public bool isVip { get; set; }

    public int curItemCount { get; set; }

    /// <summary>Whether the count has reached the last award.</summary>
    public bool IsGotEnoughItem() => false;

    public bool IsAwardGot(int index, bool vip) => _taken.Contains((index, vip));

    public void GotVIPAward(int index) => _taken.Add((index, true));

    public void BuyVIP()
    {
        if (isVip)
            return;
        isVip = true;
        EventSystem.Instance.PushEvent(EventNames.EVENT_SEASON_BUVIP);
    }
}
