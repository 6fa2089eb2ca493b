namespace Zintaro.Tests;

/// <summary>Small boards in one line: rows from the top with a stroke between them, x for a cell, o for a see-through one, a dot for none.</summary>
static class Boards
{
    const int SeeThrough = 2;

    /// <summary>A level of that shape; <paramref name="belts"/> are drawn on it as in <see cref="BoardText"/>.</summary>
    public static LevelData Draw(string shape, string belts = "")
    {
        var text = shape.Replace('.', '-').Replace('x', '.').Replace('o', '.').Replace('/', '\n');
        var file = BoardText.Read(belts.Length == 0 ? text : $"{text}\n\nconveyor:\n{belts.Replace('/', '\n')}");
        foreach (var cell in Cells(shape, 'o'))
            file.SetItemId(cell.x, cell.y, itemDataType.fixBackground, SeeThrough);
        var level = new LevelData();
        level.Init(1, file);
        return level;
    }

    public static IEnumerable<QvVector2Int> Cells(string shape, char mark = 'x')
    {
        var rows = shape.Split('/');
        for (var c = 0; c < rows[0].Length; c++)
            for (var r = 0; r < rows.Length; r++)
                if (rows[^(r + 1)][c] == mark)
                    yield return new QvVector2Int(c, r);
    }
}
