namespace ZintaroEngine;

/// <summary>A text that tunes the game.</summary>
public sealed class GameConfigStrFBFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("Key:text,Value:text");

    public string? Key => Text(0);
    public string? Value => Text(1);
}
