using System.Globalization;

namespace Zintaro.Gallery;

/// <summary>The board of a level as it begins: floor, frame, belts, jump lines and what stands on them, without any rules.</summary>
static class Levels
{
    [GalleryScene("level")]
    static void Build(World world)
    {
        ConfigManagerHandle.Instance.levelPropertyConfMan_GetInfo = _ => null;
        if (Options.Find("--board") is { } drawn)
            Show(Drawn(drawn));
        else if (LevelLoader.LoadLevelConfig(int.Parse(Options.Find("--level") ?? "5", CultureInfo.InvariantCulture)) is { } level)
            Show(level);
    }

    internal static void Show(N_LevelConfig level, bool isEmpty = false)
    {
        QvMapData.Instance.levConfig = level;
        QvMapData.Instance.Init(level.id, level.col, level.row);
        var data = new LevelData();
        data.Init(level.id, level);
        data.InitEle();

        var scene = PlayNewSceneObjs.Build();
        new LevelBackgroundDisplay().CreateBackGround(data, inEditor: false);
        data.DrawConveyor();
        new EntryArrows().Display(data);
        new JumperLineDisplay().Display(data.jumpLines);
        var parts = new MulDisplay();
        parts.Init(level.mulDisplayInfo);
        scene.displaySize!.Show(level, parts, hasBanner: false);
        scene.displaySize.StartGameCameraMoveIn();
        if (parts.curIndex == 0)
            parts.MoveTo(1, DisplaySize.Y_OFFSET_MulDisplay_MoveToTop, _ => scene.After(1, () => parts.MoveNext(DisplaySize.Y_OFFSET_MulDisplay_MoveToBottom, null)));
        for (var c = 0; c < level.col; c++)
            for (var r = 0; r < level.row; r++)
                if (!isEmpty && level.IsBoardCell(c, r))
                    Fill(level, c, r);
    }

    /// <summary>Until pieces draw themselves: the pictures that the catalogue names, layer above layer.</summary>
    static void Fill(N_LevelConfig level, int column, int row)
    {
        foreach (var layer in (itemDataType[])[itemDataType.bottomJewel, itemDataType.middileJewel, itemDataType.topJewel])
        {
            if (level.GetItemConfigInGird(layer, column, row) is not { isPlaceHolder: false } item)
                continue;
            var color = (jewelColor)((column * 5 + row * row + column * row) % 5);
            var picture = item.itemType == itemType.RANDOM_COLOR ? $"jewel_{color}" : item.icon;
            var sprite = PictureNames.Find(picture);
            var size = sprite?.Size ?? Vector2.One;
            var piece = GoCreator.CreateSpriteGo(sprite, Layers.Cage, (int)layer);
            piece.Position = new Vector3(column + MathF.Round(size.X - 1) / 2, row + MathF.Round(size.Y - 1) / 2, 0);
        }
    }

    /// <summary>A board that is drawn in one line, as <see cref="BoardText"/> reads it with strokes between the rows, or of a size such as 9x20.</summary>
    internal static N_LevelConfig Drawn(string text)
    {
        if (text.Split('x') is [var width, var height])
            text = string.Join('/', Enumerable.Repeat(new string('.', int.Parse(width, CultureInfo.InvariantCulture)), int.Parse(height, CultureInfo.InvariantCulture)));
        var level = BoardText.Read(text.Replace('/', '\n'));
        if (Options.Find("--parts") is { } each)
        {
            var shown = int.Parse(each, CultureInfo.InvariantCulture);
            for (var bottom = 0; bottom < level.row; bottom += shown)
                level.mulDisplayInfo.Add(new MulDisplayInfo(bottom, Math.Min(bottom + shown, level.row) - 1, MulDisplayInfo.mulDisplayType.mine));
        }

        return level;
    }
}
