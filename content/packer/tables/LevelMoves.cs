namespace Zintaro.Content;

/// <summary>The moves of all levels by their difficulty, as the list of level properties has them.</summary>
public static class LevelMoves
{
    public const string List = "level_property.txt";

    static readonly Column[] Columns =
        [new("LevelId", ColumnType.u16), new("EasyMoves", ColumnType.i32), new("NormalMoves", ColumnType.i32), new("HardMoves", ColumnType.i32)];

    /// <summary>Where these columns stand in a line of the list.</summary>
    static readonly int[] Places = [0, 3, 4, 5];

    public static Table Read(string list)
    {
        var lines = list.ReplaceLineEndings("\n").Split('\n');
        return new Table(Columns, [.. lines.Index().Where(line => line.Item.Length > 0).Select(line => (line.Index + 1, Row(line.Item, line.Index + 1)))]);
    }

    static object?[] Row(string text, int line)
    {
        var cells = text.Split('\t');
        var values = Places.Zip(Columns, (place, column) => place < cells.Length ? column.Parse(cells[place]) : null).ToArray();
        return values.Contains(null) ? throw new FaultException("content/levels/" + List, line, "the line lacks the id of its level or its three numbers of moves") : values;
    }
}
