namespace Zintaro.Tests;

public class StartItemFlightTests
{
    const int VariantA = 0, VariantB = 1;

    [Theory]
    [InlineData(VariantA, "linePre", "LINE LINE BOMB", 0, 3)]
    [InlineData(VariantA, "doubleMissilePre windMillPre threeMove", "WIND_MILL MISSILE", 3, 3)]
    [InlineData(VariantA, "hitOne", "", 0, 3)]
    [InlineData(VariantB, "linePre doubleMissilePre", "LINE BOMB", 0, 2.8)]
    [InlineData(VariantB, "preRocket line boom windMill", "LINE BOMB WIND_MILL MISSILE", 0, 3.8)]
    [InlineData(VariantB, "fiveMove tenMove fifteenMove thirtyMove", "", 60, 3.8)]
    [InlineData(VariantB, "hitOne", "", 0, 2.3)]
    [InlineData(VariantB, "fiveMove fiveMove fiveMove fiveMove fiveMove fiveMove fiveMove fiveMove boom", "", 40, 5.8)]
    public void Items_arrive_and_the_level_goes_on(int variant, string items, string pieces, int moves, double seconds)
    {
        using var play = Begin(variant);
        var (movesBefore, start) = (HeaderMoves.current!.GetMovesLeft(), play.World.Clock.Now);
        Bring(items, jewels: 8);
        play.World.Run(0.2);
        PopupManager.Instance.RemoveTopPopup();

        Assert.True(play.World.RunUntil(() => play.Loop.GameMode != GameModes.Paused, atMost: 10));
        Assert.Equal(seconds, play.World.Clock.Now - start, 0.1);
        play.World.Run(0.3);
        play.Settle();

        Assert.Equal(pieces, string.Join(' ', SpecialPieces()));
        Assert.Equal(moves, HeaderMoves.current.GetMovesLeft() - movesBefore);
        Assert.Empty(play.World.Scenes.FindAll<JewelForwardUseControl>(alsoSleeping: true));
    }

    [Theory]
    [InlineData(VariantA, 2.9, 0)]
    [InlineData(VariantB, 1.1, 0)]
    [InlineData(VariantB, 1.3, 1)]
    public void A_jewel_changes_when_its_token_lands(int variant, double seconds, int pieces)
    {
        using var play = Begin(variant);
        var jewel = Bring("boom", jewels: 1)[0].jewel;
        var goal = jewel.Position;
        play.World.Run(seconds);

        Assert.Equal(pieces, SpecialPieces().Count);
        if (pieces > 0)
            Assert.Equal(0, Vector3.Distance(goal, play.World.Scenes.FindAny<JewelForwardUseControl>()!.Position), 0.001);
    }

    [Fact]
    public void The_last_free_jewel_is_drawn_last_and_an_item_without_one_harms_nothing()
    {
        using var play = Begin(VariantB);
        var jewels = Bring("boom boom boom windMill preRocket", jewels: 4);
        play.Settle();

        Assert.Equal([powerUpType.BOMB, powerUpType.BOMB, powerUpType.BOMB, powerUpType.WIND_MILL], jewels.Select(target => target.powerUp));
        Assert.Equal(4, SpecialPieces().Count);
    }

    internal static List<powerUpType> SpecialPieces() =>
    [
        .. GameManager.current!.poolManager.GetJewels()
            .Where(jewel => jewel.IsActive && !jewel.isdestroyed && !jewel.isNormal())
            .Select(jewel => jewel.GetJewelPowerUp())
            .Order(),
    ];

    static Play Begin(int variant) => new(3, seed: 1, () => FireBaseABVersion.SetABValue(FireBaseABVersion.PRELUDE_PROP, variant));

    static List<PropsTargetJewel> Bring(string items, int jewels)
    {
        var targets = GameManager.current!.level.GetRandomNonePowerUpJewelListAvoidClose(jewels);
        GameManagerSplit.current!.BuyMoveShowItem([.. items.Split(' ').Select(item => new GameItemConf((int)Enum.Parse<propsType>(item), 2, 0))], targets);
        return targets;
    }
}
