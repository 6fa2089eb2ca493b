/// <summary>The nicknames of one language.</summary>
public sealed class PlayerNameContestInfo
{
    public List<string> awardItemList { get; } = [];
}
