namespace Zintaro.Gallery;

/// <summary>Creatures and states that no level and no sheet shows, on boards to play.</summary>
static class CreatureScenes
{
    const float BetweenHits = 0.6f;

    /// <summary>
    /// From the left, ghosts that have taken no hit, one and two; eyes, of which the second runs by frames; butterflies; crocodiles below.
    /// <c>gallery creatures --after 7</c> shows them at rest. After 8 s the first ghosts strike and throw, the last ones end, and the first eye hides.
    /// </summary>
    [GalleryScene("creatures")]
    static void Board(World world)
    {
        var board = BoardText.Draw(8, 7, static (c, r) => (c, r) is (0 or 2 or 4, 6) ? 'E' : '.');
        LevelLoader.SetEditingLevConfig(BoardText.Read($"{board}\n\nlegend:\nE 122\n\ntargets: red 999"));
        PlayScene.Build();
        PlayNewSceneObjs.instance!.StartRoutine(Show(world));
    }

    /// <summary>What no single hit shows: after 6 s a tortoise is in its shell and the moles sleep, and a picture gives way to crates.</summary>
    [GalleryScene("animals")]
    static void Animals(World world)
    {
        const string legend = "legend:\nT 262\nM 249\nA 440\nB 441\nC 442\nD 443\n\ntargets: red 999, MoleDiamond 1, Crate 4";
        LevelLoader.SetEditingLevConfig(BoardText.Read($".......\n.......\n.......\n.......\n.....AB\nTT.MMCD\n\n{legend}"));
        PlayScene.Build();
        PlayNewSceneObjs.instance!.StartRoutine(Tease(world));
    }

    static IEnumerator<Wait> Tease(World world)
    {
        yield return Wait.Until(static () => GameManager.current is { GameMode: GameModes.Play });
        var tortoise = world.Scenes.FindAny<EleTortoise>()!;
        List<Block> hit = [tortoise, world.Scenes.FindAny<EleMole>()!, .. world.Scenes.FindAll<ElePuzzle>()];
        for (var round = 0; round < 3; round++)
        {
            yield return Wait.Seconds(1);
            hit.ForEach(block => block.OnHit(new HitArgs()));
        }

        tortoise.OnTouch();
    }

    static IEnumerator<Wait> Show(World world)
    {
        yield return Wait.Until(static () => GameManager.current is { GameMode: GameModes.Play });
        var level = GameManager.current!.level;
        var (black, purple) = (Row(Configure.BlackGhost, 4), Row(Configure.PurpleGhost, 2));
        ((PurpleGhost)purple[1]).IsInferno = ((PurpleGhost)purple[2]).IsBlaze = true;
        black[1].EnableFire(1);
        var eyes = world.Scenes.FindAll<Eye>().OrderBy(eye => eye.column).ToList();
        eyes[1].anim!.Destroy();
        eyes[1].anim = null;
        eyes[1].StartRoutine(eyes[1].animate());
        eyes[2].OnHit(new HitArgs { powerup = powerUpType.BOMB });
        for (var r = 0; r < 5; r++)
            SceneObject.From(AssetLoader.LoadTemplate(Butterfly.Key), at: new Vector3(7, r + 2, 0))!.Get<Butterfly>()!.SetColor($"{(jewelColor)r}");
        Chrocodile.Below(1, 0);

        for (var hits = 1; hits < black.Count; hits++)
        {
            black.Skip(hits).Concat(purple.Skip(hits)).ToList().ForEach(ghost => ghost.OnHit(powerUpType.BOMB));
            yield return Wait.Seconds(BetweenHits);
        }

        yield return Wait.Until(() => world.Clock.Now >= 8);
        black[0].StartRoutine(black[0].HitSythe(level.GetJewel(1, 4)!));
        ((PurpleGhost)purple[0]).ThrowFlame();
        black[2].OnHit(powerUpType.BOMB);
        purple[2].OnHit(powerUpType.BOMB);
        eyes[0].UndergroundPre = 100;
        eyes[0].StartRoutine(eyes[0].MoveSpread());
        Chrocodile.Below(5, 0);

        static List<BlackGhost> Row(string template, int row) => [.. Enumerable.Range(0, 3).Select(i => BlackGhost.Place(template, 2 * i, row)!)];
    }
}
