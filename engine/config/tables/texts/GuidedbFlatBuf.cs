namespace ZintaroEngine;

/// <summary>Which text a message of the tutorial shows.</summary>
public sealed class GuidedbFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("ID:text,InfoKey:text");

    public string? ID => Text(0);
    public string? InfoKey => Text(1);
}
