using static Zintaro.Tests.TargetPlay;

namespace Zintaro.Tests;

public sealed class FlyQueueTests
{
    [Fact]
    public void A_jewel_goes_to_the_first_that_takes_it_header_walls_boss_guns()
    {
        using var play = new Play("""
            r . . . . . .
            . . . . . . .
            . . . . . . .
            . . . . . . .
            W . W . G . G

            topJewel:
            . . . . . . .
            . . . . . . .
            . . . . . . .
            . . . . . . .
            . . . . C . .

            legend:
            W 320 CI=10 CN=1 size=1x1
            G 270 RG_T=2
            C 144

            targets: red 1, Crate 9
            """);
        using var frozen = Turn.Hold("the test", Holding.Pieces);
        var jewel = play.Level.GetJewel(0, 4)!;
        var (walls, guns, boss) = (EleManager.Instance.ghostWallList, EleManager.Instance.rocketGunList, Place<Boss>(3));
        boss.curLife = 1;
        EleManager.Instance.bossList.Add(boss);

        foreach (var left in new[] { "11 1 22", "01 1 22", "00 1 22", "00 0 22", "00 0 21", "00 0 20", "00 0 20" })
        {
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_JEWEL_COLLECT, jewel, "red");
            play.SecondsUntil(() => Turn.Holders.Count() == 1);
            Assert.Equal(left, $"{walls[0].lastNum}{walls[1].lastNum} {boss.curLife} {guns[0].GetLastNum()}{guns[1].GetLastNum()}");
        }
    }

    [Fact]
    public void Pieces_arrive_one_after_another_and_a_pause_keeps_them_in_their_queue()
    {
        using var play = new Play($"{BoardText.Draw(7, 7, static (c, r) => c + r == 0 ? 'W' : '.')}\n\nlegend:\nW 320 CI=140 CN=9 size=1x1");
        var (wall, crate) = (EleManager.Instance.ghostWallList[0], N_ItemConfigs.Instance.GetItemConfig(140));
        var queue = play.World.Scenes.FindAny<FlyGoManager>()!.flyGoQueue_GhostWall;
        play.Loop.GameMode = GameModes.Paused;
        for (var i = 0; i < 12; i++)
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_CREATE_FLYGO_TO_GHOSTWALL, crate, new Vector3(4, 4, 0));
        play.World.Run(40);
        Assert.Equal((9, 9), (queue.Count, Turn.Holders.Count()));

        play.Loop.GameMode = GameModes.Play;
        var interval = Engine.Instance.engineConfig.Get(Tunables.ghostCollectInterval);
        Assert.Equal(1.6 * (interval + 0.5), play.SecondsUntil(() => wall.lastNum == 8), 0.06);
        for (var left = 7; left >= 0; left--)
            Assert.InRange(play.SecondsUntil(() => wall.lastNum == left), interval, 2 * interval);
        play.World.Step();
        Assert.Equal(["ghost wall"], Turn.Holders);
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 0)]
    public void The_board_does_not_rest_until_the_acorns_have_reached_the_squirrel(bool isGone, int steps)
    {
        using var play = Start(TargetType.red);
        var dog = Place<Dog>(1);
        EleManager.Instance.dog = dog;
        for (var i = 0; i < 2; i++)
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_POW_FLYTO_DOG, new Vector3(4, 4, 0), "red");
        Assert.Equal((true, 2), (Turn.Holds(Holding.Rest), GameWatcher.flyPowCount));
        if (isGone)
            dog.Object.Destroy();
        play.SecondsUntil(() => !Turn.IsHeld);
        Assert.Equal((steps, 0), (dog.Steps, GameWatcher.flyPowCount));
        play.Settle();
    }

    static T Place<T>(int column) where T : Component, new() => Thing(column, 0).Add<T>();

    sealed class Boss : EleBoss
    {
        public override bool CanBeAttack(string jewelColor) => jewelColor == "red";

        public override void OnHit(jewelColor color) => curLife--;
    }

    sealed class Dog : EleDog
    {
        public int Steps { get; private set; }

        public override void AddMoveCount() => Steps++;
    }
}
