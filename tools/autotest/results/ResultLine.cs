namespace ZintaroTools;

/// <summary>The lines of the result file. Designers' spreadsheets read them, so their odd forms stay.</summary>
public static class ResultLine
{
    const int PointsOfSpareMove = 500;

    /// <summary>A level that was completed: a success only within the moves that a player has.</summary>
    public static string Won(int level, int budget, int used, int score) => used <= budget
        ? $"[Success]\t{level}\t{budget}\t{used}\t{score + PointsOfSpareMove * (budget - used)}"
        : $"[Fail]\t{level}\t{budget}\t{used}\t{score}";

    /// <summary>A level whose last attempt has failed.</summary>
    public static string GivenUp(int level, int budget, int used, double seconds) =>
        $"[Fail] {level}:step {used}/{budget}; useTime:{(int)seconds}s";

    /// <param name="retried">How many levels were won at a retry.</param>
    public static string[] Summary(int levels, TimeSpan took, IReadOnlyList<int> failed, int retried) =>
    [
        $"Check {levels} levels,  use {(long)took.TotalSeconds} s. failed count is:{failed.Count}, retry count is {retried}",
        $"ErrList:{string.Concat(failed.Select(static level => $"{level},"))}",
    ];
}
