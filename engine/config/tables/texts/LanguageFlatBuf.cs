namespace ZintaroEngine;

/// <summary>One text in one language; all languages share these columns.</summary>
public class LanguageFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("ID:text,Localiztion:text");

    public string? ID => Text(0);
    public string? Localiztion => Text(1);
}
