namespace ZintaroEngine;

/// <summary>The picture behind a key; "{0}" stands for the name of each jewel colour.</summary>
public sealed class PicturesFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("Key:text,Picture:text");

    public string? Key => Text(0);
    public string? Picture => Text(1);
}
