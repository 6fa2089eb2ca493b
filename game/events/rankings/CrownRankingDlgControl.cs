/// <summary>The window with the rankings by stars and by crowns. It has no template yet.</summary>
public sealed class CrownRankingDlgControl : Component
{
    public enum WindowType { StarRanking = 0, CrownRanking = 1 }

    public enum CrownRankingType { TotalRanking = 0, GroupRanking = 1 }

    public WindowType curWindowType { get; set; }
    public CrownRankingType curCrownRankingType { get; set; }
}
