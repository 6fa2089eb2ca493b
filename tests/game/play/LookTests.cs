using System.Numerics;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;
using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Tests;

/// <summary>What the player is shown of a board in play.</summary>
public class LookTests
{
    const int MostDrawCalls = 11;

    // Each arrow: its place, and where it points.
    [Theory]
    [InlineData(".../...", "vvv/vvv", "")]
    [InlineData(".../...", "v^v/v^v", "1,-0.6 0,1")]
    [InlineData(".../...", ">>>/<<<", "-0.6,1 1,0; 2.6,0 -1,0")]
    [InlineData(".../-..", ">>>/>>>", "-0.6,1 1,0; 0.4,0 1,0")]
    public void An_arrow_stands_in_the_frame_where_pieces_come_in_and_do_not_fall_down(string board, string gravity, string arrows)
    {
        using var play = new Play($"{board}//gravity:/{gravity}".Replace('/', '\n'), settles: false);
        var shown = play.World.Scenes.Find(nameof(EntryArrows))!.GetAllBelow<SpriteView>().Select(view => view.Object.Parent!);
        var told = shown.OrderBy(arrow => arrow.Position.X).Select(arrow =>
        {
            var way = Vector2.TransformNormal(-Vector2.UnitY, arrow.ToWorld);
            return $"{arrow.Position.X:0.#},{arrow.Position.Y:0.#} {(int)MathF.Round(way.X)},{(int)MathF.Round(way.Y)}";
        });
        Assert.Equal(arrows, string.Join("; ", told));
    }

    [Fact]
    public void A_boss_hides_the_arrows_that_it_stands_over()
    {
        var board = "...../...../...../.....//gravity:/>>>>>/>>>>>/>>>>>/>>>>>".Replace('/', '\n');
        using var play = new Play(board, settles: false, change: static level => new Stamp("310").Put(level, 1, 1));
        var boss = play.World.Scenes.FindAny<EleBoss>()!.Object.GetAllBelow<SpriteView>().Min(Depth);
        var arrows = play.World.Scenes.Find(nameof(EntryArrows))!.GetAllBelow<SpriteView>().Select(Depth).ToList();
        Assert.Equal(4, arrows.Count(arrow => arrow.CompareTo(boss) < 0));

        static (int, int) Depth(SpriteView view) => (Layers.BackToFront.ToList().IndexOf(view.Layer), view.Order);
    }

    [Theory]
    [InlineData(powerUpType.WIND_MILL, powerUpType.WIND_MILL)]
    [InlineData(powerUpType.WIND_MILL, powerUpType.MISSILE)]
    [InlineData(powerUpType.WIND_MILL, powerUpType.BOMB)]
    [InlineData(powerUpType.LINE, powerUpType.BOMB)]
    public void The_greatest_moves_take_few_draw_calls(powerUpType first, powerUpType second)
    {
        using var play = SwapInTheMiddle(first, second);
        var list = new DrawList();
        for (var step = 0; step < 300; step++)
        {
            play.World.Step();
            play.World.Drawing.Draw(list);
            Assert.InRange(list.Batches.Length, 1, MostDrawCalls);
        }
    }

    [Fact]
    public void Two_windmills_are_seen_until_they_burst_and_the_wave_begins_there()
    {
        using var play = SwapInTheMiddle(powerUpType.WIND_MILL, powerUpType.WIND_MILL);
        Assert.True(play.World.RunUntil(() => play.World.Scenes.Find("both") is { IsActive: true }, 1));
        var windUp = play.World.Scenes.Find("both")!;
        Assert.True(play.World.RunUntil(() => QvMapData.Instance.hitingAll, 5));
        Assert.True(windUp.IsActive && windUp.Get<SpriteView>()!.Alpha == 1);
        Assert.Equal(windUp.Position, play.World.Scenes.Find("wave")!.Position);
        play.World.Run(0.1);
        Assert.False(windUp.IsActive);
    }

    static Play SwapInTheMiddle(powerUpType first, powerUpType second)
    {
        var play = new Play(string.Join('\n', Enumerable.Repeat(".........", 9)));
        play.Level.GetJewelInView(4, 4)!.SetPowerUp(first);
        play.Level.GetJewelInView(5, 4)!.SetPowerUp(second);
        play.World.Run(1);
        Assert.True(play.Loop.Swipe(play.Level.GetJewelInView(4, 4)!, Actions.Right));
        return play;
    }
}
