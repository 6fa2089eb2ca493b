namespace ZintaroEngine;

/// <summary>The days of a festival in one year.</summary>
public sealed class FestivalDatesFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("Festival:text,First:text,Last:text");

    /// <summary>The <see cref="SwitchFlatBuf.ConfFile"/> of its row.</summary>
    public string? Festival => Text(0);

    /// <summary>Its first day, as in "2027/03/19".</summary>
    public string? First => Text(1);

    public string? Last => Text(2);

    /// <summary>The beginning of the first day, as the switch table writes times.</summary>
    internal string StartTime => $"{First} 00:00:00";

    internal string EndTime => $"{Last} 23:59:59";
}
