namespace ZintaroEngine;

/// <summary>When a feature or live event is open, and to players of which levels.</summary>
public sealed class SwitchFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new(
        "ActivityID:i32,Name:text,ConfFile:text,Switch:u16,MinLev:u16,MaxLev:u16,"
        + "TimeType:u16,StartTime:text,EndTime:text,RegisterTime:i32,Duration:i32");

    public int ActivityID => I32(0);
    public string? Name => Text(1);

    /// <summary>Begins the names of a festival's templates, pictures and stored values.</summary>
    public string? ConfFile => Text(2);

    public ushort Switch => U16(3);
    public ushort MinLev => U16(4);

    /// <summary>The last level that sees the feature; 0 for no end.</summary>
    public ushort MaxLev => U16(5);

    /// <summary>An <see cref="ActivityTimeType"/>, which also says what the cells after it mean.</summary>
    public ushort TimeType => U16(6);

    /// <summary>The days that a festival has next, in the place of its own cells.</summary>
    internal FestivalDatesFlatBuf? Dates { get; set; }

    public string? StartTime => Dates?.StartTime ?? Text(7);
    public string? EndTime => Dates?.EndTime ?? Text(8);
    public int RegisterTime => I32(9);
    public int Duration => I32(10);

    /// <summary>Whether the level is one of those that see the feature. Without a first and a last one, all do.</summary>
    public bool HasLevel(int level) => level >= MinLev && (MaxLev == 0 || level <= MaxLev);
}
