using VoZurovaRevevo;
using VoZurovaRevevo.Core;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;
using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Gallery;

/// <summary>What can lie on the floor of a board: belts with ends, bends and without end, paths of jumpers, the kerb of a field of soil, and light.</summary>
static class Floors
{
    const int Belt = 1501, Soil = 1301;

    /// <summary>Belts by the direction in which they run, and s for soil.</summary>
    static readonly string[] Rows =
    [
        ".........",
        ">>>..^>>.",
        "..v..^.v.",
        "..v>.<<v.",
        ".........",
        "sss......",
        "s.s......",
        "ss..<<<..",
        "..^v.....",
    ];

    [GalleryScene("floor")]
    static void Build(World world)
    {
        Levels.Prepare();
        var level = Levels.Drawn("9x9");
        var soil = new List<QvVector2Int>();
        for (var column = 0; column < level.col; column++)
        {
            for (var row = 0; row < level.row; row++)
            {
                var mark = Rows[^(row + 1)][column];
                if ("v^<>".IndexOf(mark) is var direction and >= 0)
                    level.SetItemId(column, row, itemDataType.conveyor, Belt + direction);
                if (mark == 's')
                    soil.Add(new QvVector2Int(column, row));
            }
        }

        level.jumpLineDict[1] = [404, 504, 604, 603, 703, 803];
        level.jumpLineDict[2] = [802, 801, 800, 700, 600];
        level.jumpLineDict[5] = [4, 104, 204, 304, 303];
        Levels.Show(level, isEmpty: true);

        foreach (var cell in soil)
            GoCreator.CreateSpriteGo(PictureNames.Find("soil_1"), Layers.Cage, 0).Position = new(cell.x, cell.y, 0);
        new BorderDisplay().Create(soil);
    }
}
