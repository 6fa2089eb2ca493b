namespace Zintaro.Content;

/// <summary>The moves of all levels by their difficulty, as the list of level properties has them.</summary>
/// <remarks>A faulty line is left to the game's content check: the editor must be built whatever the levels are like.</remarks>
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
        return new Table(Columns, [.. lines.Select((text, index) => Row(text, index + 1)).OfType<SheetRow>()]);
    }

    static SheetRow? Row(string text, int line)
    {
        var cells = text.Split('\t');
        var values = Places.Zip(Columns, (place, column) => place < cells.Length ? column.Parse(cells[place]) : null).ToArray();
        return values.Contains(null) ? null : new SheetRow(Source, line, values);
    }
}
