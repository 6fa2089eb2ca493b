using static Zintaro.Tests.TargetPlay;

namespace Zintaro.Tests;

public sealed class FruitCounterTests
{
    [Theory]
    [InlineData(TargetType.Crate, 4, false, 0, "4", false)]
    [InlineData(TargetType.Crate, 0, false, 0, "", true)]
    [InlineData(TargetType.Crate, -2, false, 0, "", true)]
    [InlineData(TargetType.Crate, 4, true, 0, "0/4", false)]
    [InlineData(TargetType.Crate, 4, true, 10, "6/10", false)]
    [InlineData(TargetType.Crate, 0, true, 0, "0/0", true)]
    [InlineData(TargetType.LeavesSpread, 12, false, 0, "8", false)]
    [InlineData(TargetType.LeavesSpread, 12, true, 0, "12/20", false)]
    [InlineData(TargetType.LeavesSpread, 20, true, 0, "", true)]
    public void It_shows_a_number_a_tick_or_a_cross(TargetType type, int count, bool hasEnded, int maxNum, string text, bool isDone)
    {
        using var test = new TestWorld();
        StartUp.Run();
        QvMapDataDelegate.Instance.GetLeavesSpreadNumHander = () => count;
        var counter = FruitCounter.On(new SceneObject(), CounterLook.Below);
        counter.SetObstacleName(type, new LevelTargetInfo(type, 20) { currentNum = count });
        counter.SetCount(count, notCheck: hasEnded, maxNum: maxNum);
        Assert.Equal((text, isDone, hasEnded && !isDone), (counter.TargetNumber.Text, counter.IsTicked, counter.TargetFail.Active));
    }

    [Theory]
    [InlineData(75, TargetType.Leaves, "target_leaves")]
    [InlineData(95, TargetType.Leaves, "target_cloud")]
    [InlineData(481, TargetType.sewage, "sewage_single")]
    [InlineData(501, TargetType.sewage, "sewage_tank_1")]
    [InlineData(841, TargetType.Fire, "fire")]
    [InlineData(681, TargetType.Fire, "wildfire")]
    [InlineData(1251, TargetType.Fire, "blaze")]
    [InlineData(1411, TargetType.ColorCrate, "colour_crate_pink")]
    [InlineData(1401, TargetType.ColorCrate, "colour_crate")]
    public void An_icon_shows_what_the_level_holds(int level, TargetType type, string picture)
    {
        using var play = new Play(level, seed: 1);
        Assert.Same(PictureNames.Find(picture), Counter(type).TargetImage!.Sprite);
        var before = FruitCounter.On(new SceneObject(), CounterLook.IconOnly);
        var preview = LevelPreview.OfCurrentLevel()!;
        var source = preview.Sources[preview.Targets.Index().First(it => it.Item == type).Index];
        before.SetObstacleName(type, null, source == "" ? TargetPictures.BeforeLevel : source);
        Assert.Same(PictureNames.Find(picture), before.TargetImage!.Sprite);
    }

    [Theory]
    [InlineData(FruitCounter.Blocks, TargetType.Crate, "4 0 0", 0)]
    [InlineData(FruitCounter.Blocks, TargetType.Dragon, "0 4 0", 0)]
    [InlineData(FruitCounter.Banana, TargetType.Crate, "0 4 0", 1)]
    [InlineData(FruitCounter.Puzzle, TargetType.Puzzle, "0 0 4", 0)]
    public void The_level_follows_it_and_is_won_at_nothing(string kind, TargetType type, string mirrors, double wonAfter)
    {
        using var play = Start(type);
        var (counter, level) = (Counter(type), play.Level);
        counter.TargetType = kind;
        level.BlocksLeft = 0;
        level.BananaLeftAll = 0;
        counter.OnDrop();
        Assert.Equal(mirrors, $"{level.BlocksLeft} {level.BananaLeftAll} {level.PuzzleLeft}");
        Assert.Equal(1.8, play.SecondsUntil(() => counter.TargetNumber.Text == "4"), 0.04);

        counter.SetCount(counter.levelTargetInfo!.currentNum = 0);
        Assert.Equal(wonAfter, play.SecondsUntil(() => play.Loop.GameMode != GameModes.Play), 0.04);
    }
}
