namespace ZintaroTools.Campaign;

/// <summary>Holds what some levels gave with their real moves against the curve.</summary>
public sealed class Proof(IReadOnlyList<(Place Place, double Share)> levels)
{
    /// <summary>The levels that lie further than this from their figure.</summary>
    public IEnumerable<Place> Misses(double tolerance) =>
        levels.Where(level => Math.Abs(WinCurve.Miss(level.Share, WinCurve.Figure(level.Place))) > tolerance).Select(level => level.Place);

    /// <summary>For each row of the curve: its levels, their mean share, and their mean figure.</summary>
    public IEnumerable<(WinCurve.Row Row, int Levels, double Share, double Figure)> Rows =>
        from level in levels
        group level by WinCurve.RowOf(level.Place) into row
        orderby row.Key
        select (row.Key, row.Count(), row.Average(level => level.Share), row.Average(level => WinCurve.Figure(level.Place)));

    /// <summary>One level of each chapter, the places in turn.</summary>
    public static IEnumerable<Place> Sample(Plan plan) =>
        plan.Chapters.Select(chapter => plan[chapter.First + (chapter.Number - 1) % chapter.Levels.Count()]);
}
