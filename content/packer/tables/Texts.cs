namespace Zintaro.Content;

/// <summary>The sheet of all texts: one column a language, each of which becomes a table of its own.</summary>
public static class Texts
{
    public static readonly string[] Languages =
    [
        "en", "zh_Hans", "Tzh_Hans", "France", "Germany", "Italy", "Japanese", "Korean", "Polish", "Portugal", "Russia", "Spain", "Turkish",
        "Indonesian",
    ];

    static readonly Column[] Columns = [new("ID", ColumnType.text), new("Localiztion", ColumnType.text)];

    public static Dictionary<string, Table> Read(string csv, string fileName)
    {
        var heading = Csv.Read(csv, fileName).FirstOrDefault();
        if (heading is null || !heading.Cells.SequenceEqual(["ID", .. Languages]))
            throw new FaultException(fileName, heading?.Line ?? 1, $"the columns must be ID,{string.Join(',', Languages)}");

        var sheet = TableCompiler.Read(csv, fileName, ColumnType.text);
        return Languages.Index().ToDictionary(language => language.Item, language => new Table(
            Columns, [.. sheet.Rows.Select(row => (row.Line, new[] { row.Values[0], row.Values[language.Index + 1] }))]));
    }
}
