namespace Zintaro.Content;

/// <summary>The sheets of all texts: one column a language, each of which becomes a table of its own.</summary>
public static class Texts
{
    public static readonly string[] Languages =
    [
        "en", "zh_Hans", "Tzh_Hans", "France", "Germany", "Italy", "Japanese", "Korean", "Polish", "Portugal", "Russia", "Spain", "Turkish",
        "Indonesian",
    ];

    static readonly Column[] Columns = [new("ID", ColumnType.text), new("Localiztion", ColumnType.text)];

    public static Dictionary<string, Table> Read(params IEnumerable<Sheet> sheets)
    {
        var rows = sheets.SelectMany(RowsOf).ToList();
        if (rows.GroupBy(row => row.Values[0]).FirstOrDefault(id => id.Count() > 1)?.ToList() is [var first, var second, ..])
            throw new FaultException(second.Sheet, second.Line, $"the text {first.Values[0]} stands in {first.Sheet}({first.Line}) already");

        return Languages.Index().ToDictionary(language => language.Item, language => new Table(
            Columns, [.. rows.Select(row => row with { Values = [row.Values[0], row.Values[language.Index + 1]] })]));
    }

    static IReadOnlyList<SheetRow> RowsOf(Sheet sheet)
    {
        var heading = Csv.Read(sheet.Csv, sheet.File).FirstOrDefault();
        if (heading is null || !heading.Cells.SequenceEqual(["ID", .. Languages]))
            throw new FaultException(sheet.File, heading?.Line ?? 1, $"the columns must be ID,{string.Join(',', Languages)}");
        return TableCompiler.Read(sheet.Csv, sheet.File, ColumnType.text).Rows;
    }
}
