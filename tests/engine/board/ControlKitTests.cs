namespace Zintaro.Tests;

public sealed class ControlKitTests : IDisposable
{
    readonly TestWorld _test = new();
    readonly List<Actions> _heard = [];

    public ControlKitTests()
    {
        _test.World.Drawing.Screen = new Vector2(1080, 1920);
        new SceneObject("hands").Add<ControlKit>(hands => hands.OnSwipe = _heard.Add).minimumVelocity = 200;
        _test.World.Step();
    }

    public void Dispose() => _test.Dispose();

    /// <summary>A finger goes down and moves by these pixels in each step of 1/60 s until it is lifted.</summary>
    [Theory]
    [InlineData("fast enough but not far enough", "0,20 0,20", Actions.Touch, Actions.Tap)]
    [InlineData("once it is far enough, and only once", "0,20 0,20 0,20 0,20 60,0", Actions.Touch, Actions.Up)]
    [InlineData("too slow however far", "3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0 3,0", Actions.Touch, Actions.Tap)]
    [InlineData("an even slant counts as down", "-50,-50", Actions.Touch, Actions.Down)]
    [InlineData("to the side", "-60,50", Actions.Touch, Actions.Left)]
    public void A_finger_swipes(string what, string ways, params Actions[] expected)
    {
        var place = new Vector2(500, 900);
        Touch(place);
        foreach (var way in ways.Split(' '))
            Touch(place += new Vector2(int.Parse(way.Split(',')[0]), int.Parse(way.Split(',')[1])));
        Lift();
        Assert.Equal($"{what}: {string.Join(' ', expected)}", $"{what}: {string.Join(' ', _heard)}");
    }

    [Fact]
    public void In_a_tools_wide_window_a_finger_still_swipes_from_cell_to_cell()
    {
        _test.World.Drawing.Screen = new Vector2(1920, 1080);
        Touch(new Vector2(500, 900));
        Touch(new Vector2(560, 900));
        Lift();
        Assert.Equal([Actions.Touch, Actions.Right], _heard);
    }

    [Theory]
    [InlineData(60, Actions.Right)]
    [InlineData(3, Actions.Tap)]
    public void A_movement_in_the_step_of_the_release_counts(int pixels, Actions expected)
    {
        Touch(new Vector2(500, 900));
        _test.World.Input.MovePointer(new Vector2(500 + pixels, 900));
        Lift();
        Assert.Equal([Actions.Touch, expected], _heard);
    }

    /// <summary>A widget of 200 x 200 lies in the middle of the screen.</summary>
    [Theory]
    [InlineData("from the widget to the board", 540, 1000, false)]
    [InlineData("from the board to the widget", 1000, 540, false, Actions.Touch, Actions.Left)]
    [InlineData("from a widget that lets it through", 540, 1000, true, Actions.Touch, Actions.Right)]
    public void A_gesture_belongs_to_where_it_began(string what, int from, int to, bool letsThrough, params Actions[] expected)
    {
        var widget = new SceneObject("widget", Canvas.Create("canvas").Object);
        widget.Add<Image>().LetsGesturesThrough = letsThrough;
        widget.Add<Zintaro.Platform.Button>().Frame.Size = new Vector2(200, 200);
        _test.World.Step();

        Touch(new Vector2(from, 960));
        Touch(new Vector2(to, 960));
        Lift();
        Assert.Equal($"{what}: {string.Join(' ', expected)}", $"{what}: {string.Join(' ', _heard)}");
    }

    [Fact]
    public void A_mouse_swipes_when_it_is_let_go_elsewhere()
    {
        Click(new Vector2(500, 900), new Vector2(501, 900));
        Click(new Vector2(500, 900), new Vector2(500, 900));
        Assert.Equal([Actions.Touch, Actions.Right, Actions.Touch, Actions.Tap], _heard);
    }

    [Fact]
    public void Of_three_quick_taps_the_second_is_a_double_one()
    {
        for (var i = 0; i < 3; i++)
            Click(new Vector2(500, 900), new Vector2(500, 900));
        Assert.Equal([Actions.Tap, Actions.DoubleTap, Actions.Tap], _heard.Where(action => action != Actions.Touch));
    }

    [Fact]
    public void A_second_finger_ends_the_gesture()
    {
        Touch(new Vector2(500, 900));
        _test.World.Input.MoveTouch(2, new Vector2(100, 100));
        Touch(new Vector2(900, 900));
        _test.World.Input.EndTouch(2);
        Lift();
        Assert.Equal([Actions.Touch], _heard);
    }

    /// <summary>The first finger moves the pointer too.</summary>
    void Touch(Vector2 place)
    {
        var input = _test.World.Input;
        input.MoveTouch(1, place);
        input.MovePointer(place);
        if (!input.Pointer.IsDown)
            input.PressPointer();
        _test.World.Step();
    }

    void Lift()
    {
        _test.World.Input.EndTouch(1);
        _test.World.Input.ReleasePointer();
        _test.World.Run(0.1);
    }

    void Click(Vector2 from, Vector2 to)
    {
        _test.World.Input.MovePointer(from);
        _test.World.Input.PressPointer();
        _test.World.Step();
        _test.World.Input.MovePointer(to);
        _test.World.Input.ReleasePointer();
        _test.World.Run(0.05);
    }
}
