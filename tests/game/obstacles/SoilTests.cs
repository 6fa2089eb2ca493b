namespace Zintaro.Tests;

public class SoilTests
{
    /// <summary>The red jewel in 1,2 goes down into a row that lies on the lowest one.</summary>
    const string Above = """
        b p y g g b g
        y g b p y p y
        b r y g b o b
        r b r p y g p
        """;

    const string Legend = "legend:\n1 280 SOIL_I=1\n2 281 SOIL_I=1\n3 282 SOIL_I=1\nX 282 SOIL_I=2\nC 144\nH 511";

    [Theory]
    [InlineData("1 3 3 3 3 X X", 0, "0 1 2 3 4 - -")]
    [InlineData("3 3 1 3 3 X X", 2, "2 1 0 1 2 - -")]
    [InlineData("1 3 X 3 3 g 2", 0, "0 1 - 2 2 - 2")]
    public void A_group_breaks_in_waves_and_what_they_miss_comes_last(string row, int first, string waves)
    {
        using var play = Field(row);
        var soil = Enumerable.Range(0, 7).Select(c => play.Level.GetMiddleBlockAtLocation(c, 0)).ToList();
        var jewel = play.Level.GetJewel(first, 1)!;
        var brokeAt = new Dictionary<int, int> { [first] = -1 };

        soil[first]!.OnHit(new HitArgs());
        for (var step = 0; step < 120 && Turn.IsHeld; step++)
        {
            play.World.Step();
            Assert.True(!Turn.IsHeld || jewel.Position.Y > 0.9f, "A jewel fell while the waves ran.");
            foreach (var c in Enumerable.Range(0, 7).Where(c => soil[c] is not null && play.Level.GetMiddleBlockAtLocation(c, 0) is null))
                brokeAt.TryAdd(c, step);
        }

        var times = brokeAt.Values.Distinct().Order().ToList();
        Assert.Equal(waves, string.Join(' ', Enumerable.Range(0, 7).Select(c => brokeAt.TryGetValue(c, out var step) ? $"{times.IndexOf(step)}" : "-")));
        Finish(play);
        Assert.NotNull(play.Level.GetJewel(first, 0));
    }

    [Fact]
    public void Rocks_and_spark_show_the_lives_that_are_left()
    {
        using var play = Field("3 3 b p y g b");
        var soil = At(play, 0);
        var seen = new List<(Sprite?, bool)>();
        for (; seen.Count < 3; soil.OnHit(new HitArgs()))
            seen.Add((soil.spriteRenderer!.Sprite, soil.spark!.Active));
        Assert.Equal([(Rocks(3), false), (Rocks(2), true), (Rocks(1), true)], seen);

        static Sprite? Rocks(int lives) => PictureNames.Find($"soil_rocks_{lives}");
    }

    [Fact]
    public void Two_hits_at_once_report_one_break()
    {
        using var play = Field("1 3 b p y g b");
        var (soil, reports) = (At(play, 0), 0);
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_DESTROY_SOIL, (_, _) => reports++);
        soil.OnHit(new HitArgs());
        soil.OnHit(new HitArgs());
        Finish(play);
        Assert.Equal(1, reports);
    }

    [Fact]
    public void Soil_under_a_cloud_outlasts_its_group()
    {
        using var play = Field("1 3 3 p y g b", "topJewel", ". C . . . . .");
        var (covered, beyond) = (At(play, 1), At(play, 2));
        Turn.Hold("the test", Holding.Pieces);
        At(play, 0).OnHit(new HitArgs());
        play.World.Run(1);
        Assert.Equal((false, 3, true), (covered.IsDestroyed, covered.HitLives, beyond.IsDestroyed));
        Assert.Null(play.Level.GetTopBlockAtLocation(1, 0));
    }

    [Fact]
    public void A_rope_takes_the_hit_of_the_match_behind_it()
    {
        using var play = Field("3 X b p y g b", "ropeHorizontal", "H . . . . . .");
        var (behind, open) = (At(play, 0), At(play, 1));
        play.Loop.Swipe(play.Level.GetJewel(1, 2)!, Actions.Down);
        Assert.True(play.World.RunUntil(() => open.HitLives == 2, 1));
        Assert.Equal((3, true), (behind.HitLives, QvMapData.Instance.GetRope(0, 0, horizontal: true)!.waitForDestroy));
    }

    [Theory]
    [InlineData(GameModes.Play)]
    [InlineData(GameModes.Paused)]
    public void The_last_move_ends_when_the_whole_field_has_crumbled(GameModes meanwhile)
    {
        using var play = Field("1 3 3 3 3 3 3", moves: 1);
        var farthest = At(play, 6);
        play.Loop.Swipe(play.Level.GetJewel(1, 2)!, Actions.Down);
        Assert.True(play.World.RunUntil(static () => Turn.Holders.Contains("soil waves"), 1));
        if (meanwhile == GameModes.Paused)
            play.Pause(60);
        Assert.True(play.World.RunUntil(() => play.Result is not null, 30), play.Loop.WhyNotStill());
        Assert.True(farthest.IsDestroyed);
        Assert.NotNull(play.Level.GetJewel(6, 0));
    }

    [Fact]
    public void In_a_lesson_too_a_match_above_cuts_a_rope_and_digs_out_the_whole_patch()
    {
        using var play = Field("3 1 3 3 y g b", "ropeHorizontal", "H . . . . . .");
        var farthest = At(play, 3);
        play.Loop.GameMode = GameModes.Hint;
        foreach (var column in new[] { 0, 1 })
            play.Loop.OnHit(new CellHit(column, 1) { jewel = play.Level.GetJewel(column, 1), neighbors = true });
        play.World.Run(1);
        Assert.Equal((true, false), (farthest.IsDestroyed, QvMapData.Instance.ExistRope()));
    }

    [Fact]
    public void Each_group_has_its_own_kerb_and_its_own_cells()
    {
        using var play = Field("3 3 X X y g 1");
        var corners = play.World.Scenes.FindAll<SpriteView>().Count(view => view.Sprite == PictureNames.Find("soil_corner"));
        Assert.Equal(12, corners);
        var groups = SoilHandle.Instance.GetSoilNodeInfo(play.Level.levData.config);
        Assert.Equal(["1: 0 1 6", "2: 2 3"], groups.Select(group => $"{group.Key}: {string.Join(' ', group.Value.Select(cell => cell.x))}"));
    }

    static Play Field(string row, string layer = "topJewel", string inLayer = ". . . . . . .", int moves = 30) =>
        new($"{Above}\n{row}\n\n{layer}:\n{BoardText.Draw(7, 4, (_, _) => '.')}\n{inLayer}\n\n{Legend}", moves);

    static EleSoil At(Play play, int column) => (EleSoil)play.Level.GetMiddleBlockAtLocation(column, 0)!;

    static void Finish(Play play)
    {
        Assert.True(play.World.RunUntil(static () => !Turn.IsHeld, 5));
        play.World.Step();
        play.Settle();
    }
}
