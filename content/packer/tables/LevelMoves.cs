namespace Zintaro.Content;

/// <summary>The moves of all levels by their difficulty, as the list of level properties has them.</summary>
public static class LevelMoves
{
    public const string List = "level_property.txt";
    const string Source = "content/levels/" + List;

    static readonly Column[] Columns =
        [new("LevelId", ColumnType.u16), new("EasyMoves", ColumnType.i32), new("NormalMoves", ColumnType.i32), new("HardMoves", ColumnType.i32)];

    /// <summary>Where these columns stand in a line of the list.</summary>
    static readonly int[] Places = [0, 3, 4, 5];

    public static Table Read(string list)
    {
        var lines = list.ReplaceLineEndings("\n").Split('\n');
        return new Table(Columns, [.. lines.Index().Where(line => line.Item.Length > 0).Select(line => Row(line.Item, line.Index + 1))]);
    }

    static SheetRow Row(string text, int line)
    {
        var cells = text.Split('\t');
        var values = Places.Zip(Columns, (place, column) => place < cells.Length ? column.Parse(cells[place]) : null).ToArray();
        return values.Contains(null)
            ? throw new FaultException(Source, line, "the line lacks the id of its level or its three numbers of moves")
            : new SheetRow(Source, line, values);
    }
}
