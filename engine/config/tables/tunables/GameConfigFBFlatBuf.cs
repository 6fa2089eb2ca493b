namespace ZintaroEngine;

/// <summary>A number that tunes the game, over that of the engine.</summary>
public sealed class GameConfigFBFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("Key:text,Value:f32");

    public string? Key => Text(0);
    public float Value => F32(1);
}
