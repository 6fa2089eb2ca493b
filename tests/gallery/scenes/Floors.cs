namespace Zintaro.Gallery;

/// <summary>What can lie on the floor of a board: belts with ends, with bends and without an end, paths of jumpers, the kerb of a field of soil, and spawners above it.</summary>
static class Floors
{
    const string Board = """
        .........
        .........
        .........
        .........
        .........
        .........
        .........
        .........
        .........

        conveyor:
        .........
        >>>..^>>.
        ..v..^.v.
        ..v>.<<v.
        .........
        .........
        .........
        ....<<<..
        ..^v.....
        """;

    static readonly QvVector2Int[] Soil = [new(0, 1), new(1, 1), new(0, 2), new(2, 2), new(0, 3), new(1, 3), new(2, 3)];

    [GalleryScene("floor")]
    static void Build(World world)
    {
        var level = BoardText.Read(Board);
        level.jumpLineDict[1] = [404, 504, 604, 603, 703, 803];
        level.jumpLineDict[2] = [802, 801, 800, 700, 600];
        level.jumpLineDict[5] = [4, 104, 204, 304, 303];
        level.baseConfig.bananaCount = 1;
        Levels.Show(level, isEmpty: true);

        foreach (var cell in Soil)
            GoCreator.CreateSpriteGo(PictureNames.Find("soil_1"), Layers.Cage, 0).Position = new(cell.x, cell.y, 0);
        new BorderDisplay().Create(Soil);

        int[] ids = [10, 21, 12];
        for (var count = 0; count <= ids.Length; count++)
            SceneObject.From(AssetLoader.LoadTemplate("game/level/element/spawner"), at: new(2 * count, 8.8f, 0))!.Get<Qv_SpawnCtrl>()!.ShowIcon(ids[..count]);
    }
}
