/// <content>What stands in the scene, from below: the chapter, the bars and icons, the windows.</content>
public sealed partial class MapScene
{
    public const string PlayButton = "play", SettingsButton = "settings";

    /// <summary>The canvas of the bars and icons.</summary>
    public const string ButtonCanvas = "MapBtnWin";

    const int ButtonOrder = -10;

    /// <summary>Holds the icons on the left. It slides away from a banner.</summary>
    public SceneObject Settings { get; private set; } = null!;

    /// <summary>Holds the icons on the right. The bottom bar slides with it.</summary>
    public SceneObject Buttons { get; private set; } = null!;

    public IconColumn leftLayoutGroup { get; private set; } = null!;
    public IconColumn rightLayoutGroup { get; private set; } = null!;

    public Frame leftRectTrans => leftLayoutGroup.Frame;
    public Frame reightRectTrans => rightLayoutGroup.Frame;

    /// <summary>Holds the small buttons above the right end of the bottom bar.</summary>
    public Frame settingButtonsRectTrans { get; private set; } = null!;

    /// <summary>Holds the small buttons above the left end of the bottom bar.</summary>
    public Frame otherButtonsRectTrans { get; private set; } = null!;

    /// <summary>The length in the world of 100 on a canvas, in which flights and tips are measured.</summary>
    internal float Unit => 100 * Canvas.PixelsPerUnit(GameCamera.Screen) / GameCamera.PixelsPerUnit;

    /// <summary>Builds the chapter that <see cref="TripleEngineData.ChooseMap"/> names.</summary>
    public static void Build()
    {
        Canvases.Create();
        new SceneObject(nameof(BackgroundMusic)).Add<BackgroundMusic>(music => music.curBgmType = BackgroundMusic.bgmType.menu);

        // The map wakes when all its parts stand.
        var map = new SceneObject(nameof(MapScene)) { Active = false }.Add<MapScene>();
        map.Object.Add<GameAudio>();
        map.toMap = map.Object.Add<SceneTransition>();
        map.FurnishChapter();
        map.FurnishClouds();
        var canvas = Canvas.Create(ButtonCanvas, ButtonOrder).Object;
        map.FurnishSides(canvas);
        map.FurnishIcons();
        map.FurnishFoundTarget(map.Buttons);
        map.FurnishBars(canvas);
        map.FurnishStarWindows();
        map.Object.Active = true;
    }

    void FurnishSides(SceneObject canvas)
    {
        const float margin = 8, top = 226, aboveBar = 216, smallMargin = 20, smallButton = 100;
        var smallButtons = new Vector2(smallButton, 212);
        Settings = new SceneObject(nameof(Settings), canvas).Add<Frame>().Fill().Object;
        Buttons = new SceneObject(nameof(Buttons), canvas).Add<Frame>().Fill().Object;
        leftLayoutGroup = IconColumn.On(Settings, Anchor.TopLeft, new Vector2(margin, -top), aboveBar + smallButton, OpenIcons);
        rightLayoutGroup = IconColumn.On(Buttons, Anchor.TopRight, new Vector2(-margin, -top), aboveBar + smallButtons.Y, OpenIcons);
        otherButtonsRectTrans = new SceneObject("other buttons", Settings).Add<Frame>().Hold(Anchor.BottomLeft, smallButtons, new Vector2(smallMargin, aboveBar));
        settingButtonsRectTrans = new SceneObject("setting buttons", Buttons).Add<Frame>().Hold(Anchor.BottomRight, smallButtons, new Vector2(-smallMargin, aboveBar));
    }

    void FitShortScreen()
    {
        const float shortScreen = 1.35f, top = 300, columnScale = 0.65f, cell = 225, buttonScale = 0.9f;
        if (World.Drawing.Screen.Y / World.Drawing.Screen.X >= shortScreen)
            return;

        foreach (var column in (ReadOnlySpan<IconColumn>)[leftLayoutGroup, rightLayoutGroup])
        {
            column.Frame.Offset = column.Frame.Offset with { Y = -top };
            column.Object.LocalScale = new Vector2(columnScale);
            column.cellSize = new Vector2(cell);
        }

        settingButtonsRectTrans.Object.LocalScale = otherButtonsRectTrans.Object.LocalScale = new Vector2(buttonScale);
    }
}
