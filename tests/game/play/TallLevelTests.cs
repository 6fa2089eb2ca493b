namespace Zintaro.Tests;

/// <summary>A level that is shown in two parts, the upper one first.</summary>
public class TallLevelTests
{
    const string Board = """
        r g b p
        g b p r
        b p r g
        _ _ _ _
        p r g b
        g b p r
        _ p r g
        _ r g -
        - - - _

        trans:
        . . . .
        . . . .
        . . . .
        . . . .
        . . . .
        . . . .
        . . . .
        a . . .
        . . . A
        """;

    [Fact]
    public void Each_part_is_played_by_itself_and_has_its_own_teleporters()
    {
        using var play = new Play(Board, settles: false, change: static level =>
        {
            level.mulDisplayInfo.Add(new MulDisplayInfo(0, 4, MulDisplayInfo.mulDisplayType.none));
            level.mulDisplayInfo.Add(new MulDisplayInfo(5, 8, MulDisplayInfo.mulDisplayType.none));
        });
        var first = play.Level.GetJewel(0, 3, skipIceCover: false)!;

        Assert.True(play.World.RunUntil(() => play.Loop.GameMode == GameModes.Play, 10));
        Assert.Equal((1, 5), (play.Level.MulDisplay.curIndex, play.Level.bottom));
        Assert.False(first.inView);
        Assert.All(play.Level.levData.GetGravityDropList(), static cell => Assert.Equal(8, cell.y));
        Assert.True(play.World.RunUntil(() => play.Level.MulDisplay.curIndex == 0, 10));
        play.Settle();
        Assert.Equal((3, 0), (first.column, first.row));
        Assert.All(play.Level.levData.GetGravityDropList(), static cell => Assert.InRange(cell.y, 0, 4));
        Assert.DoesNotContain('_', play.Board);
    }

    [Theory]
    [InlineData(GameModes.Paused)]
    [InlineData(GameModes.Spawn)]
    public void A_pause_or_a_storm_in_the_step_in_which_the_camera_arrives_lasts(GameModes mode)
    {
        using var play = new Play("""
            M g b p
            g b g r
            b g r p
            r g b p
            g b p r
            b p r g

            legend:
            M 113

            screens: 0-2 3-5
            """, settles: false);
        Assert.True(play.World.RunUntil(() => play.Loop.GameMode == GameModes.Play, 10));
        Assert.False(play.Loop.HasBegun);
        if (mode == GameModes.Paused)
            Header.current!.ShowPauseMenu();
        else
            Header.current!.ActivateBooster(BoosterNames.Storm);
        play.World.Run(0.2);
        Assert.Equal(mode, play.Loop.GameMode);

        Header.current.pauseWinObject?.Get<PauseControl>()!.GameContinue();
        Assert.True(play.World.RunUntil(() => play.Loop.HasBegun, 10));
        play.Settle();
        Assert.Equal(0, play.Level.FindBestMatch("", "").length);
    }

    [Fact]
    public void The_header_stays_in_front_of_the_background_while_the_last_moves_go_off()
    {
        const int tall = 191;
        using var play = new Play(tall, seed: 1);
        var (header, background) = (Header.current!.TopView.Get<Canvas>()!, play.World.Drawing.Camera.Get<PartFrame>()!);
        play.MeetTargets();
        Assert.True(play.World.RunUntil(() => header.Layer == Layers.UILayer, 10));
        Assert.True(play.World.RunUntil(() => header.Layer != Layers.UILayer, 10));
        Assert.True(header.Object.IsActive && Depth(header.Layer) > Depth(background.Layer));

        static int Depth(string layer) => Layers.BackToFront.ToList().IndexOf(layer);
    }

    [Fact]
    public void A_line_hits_nothing_in_the_part_that_is_not_shown()
    {
        using var play = new Play("""
            M g b p
            g b p r
            b p r g
            r g b p
            g b p r
            b p r g

            bottomJewel:
            . . . .
            . . . .
            . I . .
            . I . .
            . I . .
            . I . .

            legend:
            M 113
            I 109

            screens: 0-2 3-5
            """);
        play.Loop.HintAllInLine("red", 1, 5, horizontal: false, IsLeavesSpread: false);
        play.Settle();
        Assert.Equal([3, 3, 3], Enumerable.Range(0, 3).Select(Ice));
        Assert.InRange(Ice(3), 0, 2);

        static int Ice(int row) => QvMapData.Instance.GetUnderGroundAtLocation(1, row)?.itemConfig!.lev ?? 0;
    }
}
