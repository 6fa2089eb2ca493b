using System.Numerics;
using VoZurovaRevevo;
using VoZurovaRevevo.Core;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;
using static VoZurovaRevevo.GameEnum;
using static Zintaro.Tests.TargetPlay;

namespace Zintaro.Tests;

public sealed class FlyQueueTests
{
    [Fact]
    public void A_jewel_goes_to_the_first_that_takes_it_header_walls_boss_guns()
    {
        using var play = Start(TargetType.red, TargetType.Crate);
        var jewel = play.Loop.poolManager.GetJewels().First(jewel => jewel is { IsActive: true, color: "red" });
        play.Level.GetLevelTargetInfo(TargetType.red)!.currentNum = 1;
        Wall[] walls = [Place<Wall>(1), Place<Wall>(2)];
        foreach (var wall in walls)
            (wall.targetItemConfig, wall.needCollectNum) = (jewel.itemConfig, 1);
        var (boss, covered, gun) = (Place<Boss>(3), Place<Gun>(4), Place<Gun>(5));
        (boss.curLife, covered.column, gun.column) = (1, 4, 5);
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_SET_MAP_TOP_BLOCK, Place<EleCrate>(4), 4, 0);
        EleManager.Instance.ghostWallList.AddRange(walls);
        EleManager.Instance.bossList.Add(boss);
        EleManager.Instance.rocketGunList.AddRange([covered, gun]);

        foreach (var arrived in new[] { "00 1 00", "10 1 00", "11 1 00", "11 0 00", "11 0 01", "11 0 01" })
        {
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_JEWEL_COLLECT, jewel, "red");
            play.SecondsUntil(() => !Turn.IsHeld);
            Assert.Equal(arrived, $"{walls[0].Arrived}{walls[1].Arrived} {boss.curLife} {covered.Arrived}{gun.Arrived}");
        }
    }

    [Fact]
    public void Pieces_arrive_one_after_another_and_a_pause_keeps_them_in_their_queue()
    {
        using var play = Start(TargetType.red);
        var (wall, crate) = (Place<Wall>(1), N_ItemConfigs.Instance.GetItemConfig(GameDefine.TARGET_ID_OFFSET + 1));
        var queue = play.World.Scenes.FindAny<FlyGoManager>()!.flyGoQueue_GhostWall;
        (wall.targetItemConfig, wall.needCollectNum) = (crate, 9);
        EleManager.Instance.ghostWallList.Add(wall);
        play.Loop.GameMode = GameModes.Paused;
        for (var i = 0; i < 12; i++)
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_CREATE_FLYGO_TO_GHOSTWALL, crate, new Vector3(4, 4, 0));
        play.World.Run(40);
        Assert.Equal((9, 9), (queue.Count, Turn.Holders.Count()));

        play.Loop.GameMode = GameModes.Play;
        var interval = Engine.Instance.engineConfig.Get(Tunables.ghostCollectInterval);
        Assert.Equal(1.6 * (interval + 0.5), play.SecondsUntil(() => wall.Arrived == 1), 0.06);
        for (var next = 2; next <= 9; next++)
            Assert.InRange(play.SecondsUntil(() => wall.Arrived == next), interval, 2 * interval);
        play.World.Step();
        Assert.False(Turn.IsHeld);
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

    sealed class Wall : EleGhostWall
    {
        public int Arrived { get; private set; }

        public override void CollectItem() => Arrived++;
    }

    sealed class Boss : EleBoss
    {
        public override bool CanBeAttack(string jewelColor) => jewelColor == "red";

        public override void OnHit(string color) => curLife--;
    }

    sealed class Gun : EleRocketGun
    {
        bool _isFull;

        public int Arrived { get; private set; }

        public override bool CanBeAttack(string jewelColor) => jewelColor == "red";

        public override bool GetFull() => _isFull;

        public override void UpdateNum() => _isFull = true;

        public override void UpdateShowNum() => Arrived++;
    }

    sealed class Dog : EleDog
    {
        public int Steps { get; private set; }

        public override void AddMoveCount() => Steps++;
    }
}
