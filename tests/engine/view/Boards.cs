using VoZurovaRevevo.Triple;
using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Tests;

/// <summary>Boards drawn as text, the highest row first: x is a cell, o a see-through one, a dot none.</summary>
static class Boards
{
    public static LevelData Draw(string drawn)
    {
        var rows = drawn.Split('/');
        var file = new N_LevelConfig(1, rows[0].Length, rows.Length);
        for (var c = 0; c < file.col; c++)
            for (var r = 0; r < file.row; r++)
                file.SetItemId(c, r, itemDataType.fixBackground, rows[^(r + 1)][c] switch { 'x' => 4, 'o' => 2, _ => 1 });
        file.InitVisibleBox();
        var level = new LevelData();
        level.Init(1, file);
        return level;
    }

    public static List<QvVector2Int> Cells(string drawn)
    {
        var rows = drawn.Split('/');
        var cells = new List<QvVector2Int>();
        for (var c = 0; c < rows[0].Length; c++)
            for (var r = 0; r < rows.Length; r++)
                if (rows[^(r + 1)][c] == 'x')
                    cells.Add(new QvVector2Int(c, r));
        return cells;
    }
}
