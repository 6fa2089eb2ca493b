namespace VoZurovaRevevo.Triple;

/// <summary>Covers the screen during the bonus phase: a touch anywhere skips the rest.</summary>
public sealed class QuickEndButton : Touchable
{
    public const string Key = "quickEnd";

    const string Hint = "Image";

    /// <summary>More rows than this leave no room below the board.</summary>
    const int MostRows = 9;

    /// <summary>The screens between which the hint moves through its band: height divided by width.</summary>
    const float UsualShape = 1.778f, ShapeRange = 0.39f;

    /// <summary>Wakes it, with its hint below the board where there is room.</summary>
    public void Show(Level level)
    {
        Object.Active = true;
        var hint = Object.Child(Hint)!;
        hint.Active = (level.IsMulDisplay() || level.Rows <= MostRows) && !QvMapData.Instance.isShowBannerInLevel;
        var (low, high) = level.Rows switch { < 7 => (0.182f, 0.196f), 7 => (0.19f, 0.201f), _ => (0.172f, 0.185f) };
        var screen = World.Drawing.Screen;
        var height = Math.Clamp((screen.Y / screen.X - UsualShape) / ShapeRange, low, high);
        var frame = hint.GetOrAdd<Frame>();
        frame.AnchorLow = frame.AnchorHigh = new Vector2(0.5f, height);
    }

    protected override void OnPressed()
    {
        Object.Active = false;
        GameManager.current?.QuickEndFun();
    }

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        made.Active = false;
        made.Add<Frame>().Fill();
        made.Add<QuickEndButton>();
        var hint = new SceneObject(Hint, made);
        hint.Add<Frame>().Hold(Anchor.Center, Vector2.Zero);
        var plate = Layout.PictureOn(hint, "level_plate");
        plate.KeepsClicks = false;
        plate.Scale = 1.5f;
        plate.Frame.Hold(Anchor.Center, new Vector2(560, 81));
        var text = Layout.TextOn(hint, "IDS_PLAY_QUICK_END", 42, Letterings.OnDark);
        text.Wraps = false;
        text.Frame.Hold(Anchor.Center, new Vector2(490, 60), new Vector2(0, 4));
        made.Playing(Key);
    }

    [Clips]
    static string Clips() => $"""
        {Key} loops
          scale {Hint}: 0 1, 0.5 1.06, 1 1
        """;
}
