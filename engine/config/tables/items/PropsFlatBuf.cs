namespace ZintaroEngine;

/// <summary>How an item of the player looks and what is said about it.</summary>
public sealed class PropsFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("ID:i32,Icon1:text,Icon2:text,Icon3:text,Output:text");

    public int ID => I32(0);
    public string? Icon1 => Text(1);
    public string? Icon2 => Text(2);
    public string? Icon3 => Text(3);
    public string? Output => Text(4);
}
