namespace Zintaro.Tests;

public class PieceHitTests
{
    const string Board = """
        r g b g
        g b r b
        b r g r
        """;

    [Fact]
    public void An_egg_takes_no_hits_and_is_collected_when_it_has_come_down()
    {
        using var play = new Play("r g b\ng e r\nb r g", change: static level =>
        {
            level.baseConfig.bananaCount = 1;
            level.targetList.Clear();
            level.targetList.Add(new N_TargetConfig(GameDefine.TARGET_ID_OFFSET + (int)TargetType.Dragon, 1));
        });
        var egg = play.Level.GetJewel(1, 1)!;
        egg.OnHit(new JewelHit { isEffectHit = true });
        play.Settle();
        Assert.Equal((1, 1, false), (egg.column, egg.row, egg.isdestroyed));

        play.Level.GetJewel(1, 0)!.OnHit(new JewelHit());
        play.World.RunUntil(() => play.Result is not null, 30);
        Assert.Equal(levelResult.suc, play.Result);
    }

    [Fact]
    public void An_egg_that_comes_down_gives_100_points()
    {
        using var play = new Play("r g b\nb e r\ng b g", settles: false);
        play.Level.GetJewel(1, 0)!.DestroySelf();
        Assert.True(play.World.RunUntil(static () => QvMapData.Instance.score > 0, 5));
        Assert.Equal(100, QvMapData.Instance.score);
    }

    /// <summary>Nothing else moves then.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void An_egg_at_its_exit_leaves_when_its_ice_or_its_chain_breaks(bool isChained)
    {
        using var play = new Play("r g b p\nb p r g\ng b e b", settles: false, change: level =>
        {
            if (isChained)
                new Stamp("152").Put(level, 2, 0);
        });
        var egg = play.Level.GetJewel(2, 0)!;
        if (!isChained)
            egg.SetShellIceLevel(1);
        play.Settle();
        Assert.True(egg.IsActive);
        egg.OnHit(new JewelHit { isEffectHit = true });
        Assert.True(play.World.RunUntil(() => !egg.IsActive, 2));
        play.Settle();
    }

    [Theory]
    [InlineData(HitArgs.None, 3)]
    [InlineData(0, 1)]
    public void A_lily_pad_takes_its_hits_unless_one_is_deadly(int mortalStrikeIndex, int hits)
    {
        using var play = new Play(Board);
        var gone = 0;
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_LEVEL_DELLILIPAD, (_, _) => gone++);
        play.Level.GetJewel(1, 1)!.DestroySelf();
        var pad = LevelCell.CreateItem(1850, 1, 1, autoTest: false)!.jewel!;
        for (var hit = 1; hit <= hits; hit++)
        {
            Assert.False(pad.isdestroyed);
            pad.OnHit(new JewelHit { mortalStrikeIndex = mortalStrikeIndex });
        }

        Assert.True(pad.isdestroyed);
        play.Settle();
        Assert.Equal((false, 1), (pad.IsActive, gone));
    }

    [Fact]
    public void A_broken_lily_pad_counts_for_its_target()
    {
        using var play = new Play(Board, change: static level =>
            level.targetList[0] = new N_TargetConfig(GameDefine.TARGET_ID_OFFSET + (int)TargetType.lilipad, 1));
        play.Level.GetJewel(1, 1)!.DestroySelf();
        LevelCell.CreateItem(103, 1, 1, autoTest: false)!.jewel!.OnHit(new JewelHit());
        play.World.RunUntil(() => play.Result is not null, 30);
        Assert.Equal(levelResult.suc, play.Result);
    }

    [Theory]
    [InlineData(0.5, true, false)]
    [InlineData(0.65, true, true)]
    [InlineData(0, false, true)]
    public void A_new_special_piece_is_safe_from_effects_for_a_moment(double seconds, bool isEffectHit, bool breaks)
    {
        using var play = new Play(Board);
        var bomb = play.Level.GetJewel(1, 1)!;
        bomb.SetPowerUp(powerUpType.BOMB);
        play.World.Run(seconds);
        bomb.OnHit(new JewelHit { isEffectHit = isEffectHit });
        Assert.Equal(breaks, bomb.isdestroyed);
        play.Settle();
    }
    /// <summary>Whoever aimed at it has hit, and teleporters pass on only what nobody aims at.</summary>
    [Fact]
    public void A_chain_takes_the_hit_and_nobody_aims_at_the_piece_any_more()
    {
        using var play = new Play(Board);
        var chain = new SceneObject("chain").Add<Chain>();
        play.Level.SetTopBlockLocation(chain, 1, 1);
        var piece = play.Level.GetJewel(1, 1)!;
        piece.IsButterflyAttack = true;
        piece.OnHit(new JewelHit { isEffectHit = true });
        Assert.Equal((1, false, false, false), (chain.Hits, piece.isdestroyed, piece.inMatch, piece.IsButterflyAttack));
        play.Settle();
    }

    [Fact]
    public void A_piece_that_is_used_again_remembers_nothing()
    {
        using var play = new Play(Board);
        var piece = play.Level.GetJewel(1, 1)!;
        piece.flyTntCount = 2;
        piece.isToghtering = true;
        piece.isDyeChanged = true;
        piece.DestroySelf();
        piece.Object.Active = true;
        Assert.Equal((1, false, false), (piece.flyTntCount, piece.isToghtering, piece.isDyeChanged));
    }

    sealed class Chain : Block
    {
        public Chain() => itemType = itemType.CHAIN;

        public int Hits { get; private set; }

        public override void OnHit(in HitArgs hit) => Hits++;
    }
}
