namespace Zintaro.Tests;

/// <summary>The icons before a level and in the settings. The windmill is introduced by level 24.</summary>
public sealed class BoosterIconTests : IDisposable
{
    const propsType Windmill = propsType.windMillPre;

    readonly TestWorld _test = new();
    readonly List<string> _requests = [];

    public BoosterIconTests()
    {
        StartUp.Run();
        EventSystem.Instance.RegisterEventHandle(
            [EventNames.PROPS_ICON_ONCLICK_TIPS, EventNames.PROPS_ICON_ONCLICK_TOBUY], (name, _) => _requests.Add(name));
    }

    public void Dispose() => _test.Dispose();

    [Theory]
    [InlineData(23, 3, 0, "locked", "locked", EventNames.PROPS_ICON_ONCLICK_TIPS)]
    [InlineData(24, 0, 0, "Free", "chosen Free", null)]
    [InlineData(25, 3, 0, "3", "chosen tick", null)]
    [InlineData(25, 0, 0, "plus", "plus", EventNames.PROPS_ICON_ONCLICK_TOBUY)]
    [InlineData(25, 0, 90, "chosen 01:30", "01:30 infinite", null)]
    [InlineData(24, 3, 90, "01:30", "chosen 01:30", null)]
    public void An_icon_shows_the_stock_and_answers_a_tap(int level, int count, int seconds, string before, string after, string? request)
    {
        var icon = Spawn(level, count, seconds)!;
        Assert.Equal(before, Shown(icon));
        Assert.Equal(before == "locked", icon.icon.Sprite!.Name.EndsWith("_gray", StringComparison.Ordinal));
        icon.OnButtonClick();
        _test.World.Step();
        Assert.Equal((after, request), (Shown(icon), _requests.SingleOrDefault()));
        Assert.Equal(count, icon._props.count);
    }

    [Fact]
    public void Free_time_counts_down_to_zero_and_then_gives_way_to_the_stock()
    {
        var icon = Spawn(25, count: 2, seconds: 90)!;
        icon.OnButtonClick();
        for (var second = 0; second < 100; second++)
            icon.UpdateTime();
        Assert.Equal("00:00", icon.timeText.Text);
        icon._props.lastTimeSec = 0;
        icon.Refresh_States();
        Assert.Equal("2", Shown(icon));
    }

    [Fact]
    public void Free_time_runs_in_the_list_of_the_settings_too()
    {
        var icon = Spawn(25, count: 2, seconds: 63, inList: true)!;
        _test.World.Run(3);
        Assert.Equal("01:00 infinite", Shown(icon));
        _test.World.Run(61);
        Assert.Equal("2", Shown(icon));
    }

    [Theory]
    [InlineData(0, null)]
    [InlineData(2, "2")]
    public void The_list_of_the_settings_shows_what_is_owned_and_knows_no_lock(int count, string? expected) =>
        Assert.Equal(expected, Spawn(1, count, 0, inList: true) is { } icon ? Shown(icon) : null);

    PropsIcon? Spawn(int level, int count, int seconds, bool inList = false)
    {
        TripleEngineData.instance.SaveOpendedLevel(level);
        QvGameData.CurrentLevel = level;
        var props = TripleGameData.Instance.GetProp(Windmill)!;
        props.count = count;
        props.lastTimeSec = seconds;
        PropsIcon? announced = null;
        EventSystem.Instance.RegisterEventHandle(EventNames.ADD_PROPS_ICON, (_, icon) => announced = (PropsIcon?)icon);
        PropsIconSpawn.On(Canvas.Create("Canvas").Object, Windmill, isuseforsystem: inList);
        _test.World.Step();
        return announced;
    }

    static string Shown(PropsIcon icon) => string.Join(' ', new (SceneObject Part, string Word)[]
    {
        (icon.BG_Locked, "locked"), (icon.BG_Selected, "chosen"), (icon.image_Selected, "tick"), (icon.addGo, "plus"),
        (icon.numText.Object, icon.numText.Text), (icon.freeText.Object, icon.freeText.Text), (icon.timeText.Object, icon.timeText.Text),
        (icon.image_Wuqiong, "infinite"),
    }.Where(part => part.Part.IsActive).Select(part => part.Word));
}
