namespace ZintaroEngine;

/// <summary>What the editor calls an element.</summary>
public sealed class ToolItemConfigFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("ID:i32,Name:text,Category:text");

    public int ID => I32(0);
    public string? Name => Text(1);
    public string? Category => Text(2);
}
