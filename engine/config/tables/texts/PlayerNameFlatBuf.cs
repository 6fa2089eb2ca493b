namespace ZintaroEngine;

/// <summary>One ready-made nickname in each language.</summary>
public sealed class PlayerNameFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new(
        "En:text,ZhHans:text,TzhHans:text,France:text,Germany:text,Italy:text,Japanese:text,"
        + "Korean:text,Polish:text,Portugal:text,Russia:text,Spain:text,Turkish:text,Indonesian:text");

    /// <summary>The nickname in the language of a column.</summary>
    public string? Name(int column) => Text(column);
}
