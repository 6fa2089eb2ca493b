/// <summary>The page on which the ranking window opens.</summary>
public readonly record struct RankingPage(CrownRankingDlgControl.WindowType window, CrownRankingDlgControl.CrownRankingType ranking)
{
    public static RankingPage? Read(object? param) =>
        param is object?[] and [CrownRankingDlgControl.WindowType window, CrownRankingDlgControl.CrownRankingType ranking] ? new(window, ranking) : null;
}
