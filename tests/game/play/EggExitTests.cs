using static VoZurovaRevevo.GameEnum;
using static Zintaro.Tests.MoverField;

namespace Zintaro.Tests;

/// <summary>An egg leaves at its exit, also when nothing falls and nothing else moves.</summary>
public sealed class EggExitTests
{
    const string Egg = "128", Chain = "152", Wall = "320 CI=140 CN=1 size=1x1";

    public static TheoryData<string, string, Action<Play>> Ways => new()
    {
        { "glove", $"{Egg} at=0,1", static play => play.Use(BoosterNames.Glove, 0, 1, Actions.Down) },
        { "belt", $"1501 at=0,1 | 1501 | {Egg} at=0,1", static play => play.MoveFarAway() },
        { "snail", $"230 v1=1 line=1^^ | 231 at=0,2 | {Egg} at=0,1", static play => play.Earn(play.Mover(0)) },
        { "squirrel", $"232 line=5^^ | 233 at=0,2 | {Egg} at=0,1", static play => play.Earn(play.Mover(0)) },
        { "ghost wall", $"{Egg} | {Wall}", static play => play.World.Scenes.FindAny<FlyGoManager>()!.CreateFlyGoToGhostWall(N_ItemConfigs.Instance.GetItemConfig(140)!, default) },
        { "hammer", $"{Egg} | {Chain}", static play => play.Use(BoosterNames.Hammer, 0, 0) },
    };

    [Theory]
    [MemberData(nameof(Ways), DisableDiscoveryEnumeration = true)]
    public void It_leaves_by_whatever_way_it_came(string way, string stamp, Action<Play> bring)
    {
        using var play = Begin(stamp, "targets: Dragon 1");
        play.Settle();
        Assert.Null(play.Result);

        bring(play);

        Assert.True(play.World.RunUntil(() => play.Result == levelResult.suc, 40), $"{way}: {play.Loop.WhyNotStill()}\n{play.Board}");
    }
}
