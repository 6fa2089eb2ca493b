namespace Zintaro.Tests;

public class PayloadTests
{
    const string Board = "rgb\nbrg\nrgy";

    public static TheoryData<string, object?[]> Misfits => new()
    {
        { EventNames.EVENT_HIT_JEWEL, [1] },
        { EventNames.EVENT_HIT_JEWEL, [1, 1f] },
        { EventNames.EVENT_USE_HAMMER, [1, 1, 1] },
        { EventNames.EVENT_HEADERMOVE_SETMOVE, ["5"] },
        { EventNames.EVENT_GAMEMANAGER_SETGAMEMODE, [] },
        { EventNames.EVENT_GAMEMANAGER_ONHIT, [null, 1, 1, true, powerUpType.NONE, "effect"] },
        { EventNames.EVENT_GAMEMANAGER_ONHIT, [null, 1, 1, true, powerUpType.NONE, null] },
        { EventNames.EVENT_SET_MAP_BLOCK, ["block", 1, 1] },
        { EventNames.EVENT_AUDIO_PLAY_BY_KEY, [7] },
    };

    [Theory]
    [MemberData(nameof(Misfits), DisableDiscoveryEnumeration = true)]
    public void A_wrong_payload_is_ignored_and_the_error_names_its_raiser(string name, object?[] values)
    {
        using var play = new Play(Board, moves: 9);
        Errors.Expect($"{name} is raised with");
        Errors.Expect($"{name} is ignored");
        var before = play.Board;

        EventSystem.Instance.PushEvent(name, values);
        play.World.Run(1);

        Assert.Contains(nameof(PayloadTests), play.Lines.First(line => line.IsError).Stack);
        Assert.Equal((before, 9, true), (play.Board, QvMapData.Instance.moveCount, play.IsWaiting));
    }

    [Fact]
    public void What_a_raiser_names_is_what_a_handler_reads()
    {
        using var play = new Play(Board);
        var (piece, thing, record) = (play.Level.GetJewelInView(1, 1)!, new SceneObject(), new N_ItemConfig());
        var (block, place) = (thing.Add<EleCrate>(), new Vector3(1, 2, 3));
        var (from, to) = (new QvVector2Int(1, 2), new QvVector2Int(3, 4));
        Action done = static () => { };
        var wave = new WaveHit { IsLeavesSpread = true, skipWindWell = true, effHitIndex = 7 };
        var hit = new JewelHit
        {
            target = piece,
            delay = 0.5f,
            isDoubleClick = true,
            isEffectHit = true,
            powerup = powerUpType.DYE,
            usePos = true,
            IsProcessMatchBomb = true,
            ShowCrush = false,
            missileinfo = new Missileinfo(),
            IsGameOnHit = false,
            skipNeighborPos = [3],
            mortalStrikeIndex = 4,
        };

        Arrives(new HitOnJewel(piece, hit));
        Arrives(new HitOnJewel(piece, new JewelHit { isMoveBombClick = true, dontDestory = true, horizontal = true, IsLeavesSpread = true }));
        Arrives(new CellHit(1, 2) { jewel = piece, powerup = powerUpType.BOMB, IsLeavesSpread = true, skipNeighborPos = [3], mortalStrikeIndex = 4 });
        Arrives(new CellHit(1, 2) { neighbors = true, isEffectHit = true, IsSetPowerUp = powerUpType.LINE });
        Arrives(new FlightToTarget(thing, true, "Ice", 2, 3, true, 0.5f, "fly"));
        Arrives(new MissileLaunch("red", place, 1, 2, new Missileinfo(), 3));
        Arrives(new TwoScreenJolts(new ScreenJolts(1, 2, 3, 4), new ScreenJolts(5, 6, 7, 8)));
        Arrives(new WaveFromCell(1, 2, wave));
        Arrives(new RingOfMap(new int[2, 2], 1, wave));
        Arrives(new JewelStep(piece, 1, 2, 3, 4));
        Arrives(new BlockLayer(1, 2, itemType.CHAIN, Layers.Cage));
        Arrives(new PieceAtCell(itemType.ICE, 1, 2, 3));
        Arrives(new BlockAtCellLater(block, 1, 2, 0.5f));
        Arrives(new BrokenBoulder(1, 2, 3, new LoopArray(), 4, 5));
        Arrives(new CoverAtCell(thing, 1, 2, record));
        Arrives(new GhostWallCells(1, 2, [], true));
        Arrives(new MoverGlide(block, place, done, 0.5f));
        Arrives(new MoverSwap(block, piece, done, 0.5f));
        Arrives(new MoverOnBlock(from, to, block, null));
        Arrives(new SnailJump(from, to, block, true));
        Arrives(new SnailAtHome(from, block, thing.Add<EleCrate>()));
        Arrives(new RopeAtCell(thing.Add<Rope>(), 1, 2, true));
        Arrives(new TurnOfText(90, 2));
        Arrives(new PropsSpent(ConsumeType.loopLevel, propsType.pointLife, 1, true));
        Arrives(new PropsGained(OutputType.ad, propsType.gold, 1, 2));
        Arrives(new CounterFlight(place, Vector3.Zero, 1, 2, false));
        Arrives(new GiftToShow([], OutputType.ad, done, true));
        Arrives(new AwardTip(thing, "title", [], true));
        Arrives(new MessageBoxTexts("title", "message", "ok", done));
        Arrives(new SelectedCell(1, record, [], 2));
        Arrives(new BrushFootprint(from, [to], true, itemDataType.drop));
        Arrives(new EditedExValue(1, 2, itemDataType.drop, 3, 4));
        Arrives(new ReplacedItem(1, 2, record, new N_ItemConfig()));
        Arrives(new EditedSpawner(1, 2, itemDataType.drop, new SpawnConfig()));

        static void Arrives<T>(T payload) where T : struct, IPayload<T>, IRaisedPayload => Assert.Equal(payload, T.Read(payload.Values));
    }

    [Fact]
    public void What_nobody_hears_is_checked_too()
    {
        using var test = new TestWorld();
        Errors.Expect("There is no sound \"butonClick\"");
        Errors.Expect("EVENT_HEADER_SLIDEOUT is raised with Int32, but EventNames says that it carries nothing");

        EventSystem.Instance.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY, "butonClick");
        EventSystem.Instance.PushDelayEvent(EventNames.EVENT_HEADER_SLIDEOUT, 1);
    }
}
