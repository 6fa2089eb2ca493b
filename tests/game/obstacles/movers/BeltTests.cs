using static Zintaro.Tests.MoverField;

namespace Zintaro.Tests;

public class BeltTests
{
    /// <summary>It leads right, up and right again, and jumps from 2,1 back to 0,0.</summary>
    const string Belt = "1504 | 1504 at=1,0 | 1502 at=1,1 | 1504 at=2,1";

    static readonly (int Column, int Row)[] Cells = [(0, 0), (1, 0), (1, 1), (2, 1)];

    [Theory]
    [InlineData("13")]
    [InlineData("53")]
    [InlineData("220 | 13")]
    [InlineData("104")]
    [InlineData("143")]
    [InlineData("155 | 143")]
    [InlineData("153 | 13")]
    [InlineData("145 | 143")]
    [InlineData("240")]
    [InlineData("249")]
    [InlineData("260")]
    [InlineData("285")]
    [InlineData("288")]
    [InlineData("148")]
    [InlineData("198")]
    public void A_belt_carries_round_corners_and_across_its_jump(string load)
    {
        using var play = Begin($"{Belt} | {load}");
        for (var step = 0; step < Cells.Length; step++)
        {
            var before = Array.ConvertAll(Cells, Load);
            var scales = before.SelectMany(things => things).ToDictionary(thing => thing, thing => thing.Object.LocalScale);
            GameManagerSplit.current!.StartRoutine(GameManagerSplit.current.ProcessConveyor());
            Assert.True(play.World.RunUntil(() => !Turn.IsHeld, 0.4));
            for (var i = 0; i < Cells.Length; i++)
            {
                var cell = Cells[(i + 1) % Cells.Length];
                Assert.Equal(before[i], Load(cell));
                Assert.All(before[i], thing => Assert.Equal((new Vector2(cell.Column, cell.Row), scales[thing]), (new Vector2(thing.Position.X, thing.Position.Y), thing.Object.LocalScale)));
            }

            Assert.Empty(new Crates().Faults(play.Level));
        }

        List<EleBase> Load((int Column, int Row) cell) => [.. new EleBase?[]
        {
            play.Level.GetJewel(cell.Column, cell.Row, skipIceCover: false),
            play.Level.GetMiddleBlockAtLocation(cell.Column, cell.Row),
            play.Level.GetTopBlockAtLocation(cell.Column, cell.Row),
        }.OfType<EleBase>()];
    }

    [Theory]
    [InlineData("", 1)]
    [InlineData("| 115 at=2,1", 0)]
    public void It_runs_once_for_a_move_unless_a_big_obstacle_stands_on_it(string more, int column)
    {
        using var play = Begin($"{Belt} | 143 {more}");
        var crate = play.Level.GetMiddleBlockAtLocation(0, 0)!;
        play.MoveFarAway();
        play.SettleClean();
        Assert.Equal((column, 0), (crate.column, crate.row));
    }

    [Theory]
    [InlineData(0.05)]
    [InlineData(0.2)]
    public void What_is_destroyed_on_the_way_takes_no_cell_and_holds_nothing(double after)
    {
        using var play = Begin($"{Belt} | 140");
        var (crate, jumping) = (play.Level.GetMiddleBlockAtLocation(0, 0)!, play.Level.GetJewel(2, 1, skipIceCover: false)!);
        play.MoveFarAway();
        Assert.True(play.World.RunUntil(() => play.Loop.conveyoringCount > 0, 5));
        play.World.Run(after);
        crate.Object.Destroy();
        jumping.DestroySelf();
        play.SettleClean();
        Assert.Equal((null, Vector2.One), (play.Level.GetMiddleBlockAtLocation(1, 0), jumping.Object.LocalScale));
    }
}
