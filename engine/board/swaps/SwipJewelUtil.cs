namespace VoZurovaRevevo.Triple;

/// <summary>Swaps two pieces, and knows the pairs of special ones that go off together then.</summary>
/// <remarks>Each handler of a pair gets the moved piece first. It counts the move and turns both pieces into one larger effect.</remarks>
public static partial class SwipJewelUtil
{
    /// <summary>Seconds between the launches of two pieces that launch the same thing.</summary>
    const float BetweenPieces = 0.2f;

    static readonly Combination[] Combinations =
    [
        new(powerUpType.LINE, powerUpType.LINE, true, SwipTwoLine),
        new(powerUpType.MISSILE, powerUpType.MISSILE, true, SwipTwoMissile),
        new(powerUpType.MISSILE, powerUpType.LINE, true, SwipLineAndMissile),
        new(powerUpType.MISSILE, powerUpType.BOMB, true, SwipBoomAndMissile),
        new(powerUpType.LINE, powerUpType.BOMB, true, SwipBoomAndLine),
        new(powerUpType.BOMB, powerUpType.BOMB, true, SwipTwoBomb),
        new(powerUpType.WIND_MILL, powerUpType.WIND_MILL, true, SwipTwoWindmill),
        new(powerUpType.LINE, powerUpType.FLYTNT, false, SwipFlyTNTAndLine),
        new(powerUpType.FLYTNT, powerUpType.FLYTNT, false, SwipFlyTNTAndFlyTNT),
        new(powerUpType.FLYTNT, powerUpType.BOMB, false, SwipBoomAndFlyTNT),
        new(powerUpType.MISSILE, powerUpType.FLYTNT, false, SwipFlyTNTAndMissile),
    ];

    static GameManager Loop => GameManager.current!;

    /// <summary>Begins a swap that was found valid.</summary>
    public static void Swipe(Qv_Jewel jewel, Qv_Jewel target, bool glove)
    {
        QvMapData.Instance.comboHitCounter = 0;
        Loop.StartRoutine(SwipJewel(jewel, target, glove));
    }

    /// <summary>Whether a snail is about to jump onto the piece.</summary>
    public static bool IsJewelOnJumperLockPos(Qv_Jewel jewel) => QvMapData.Instance.IsJumperLock(new QvVector2Int(jewel.column, jewel.row));

    public static Combination? Find(powerUpType moved, powerUpType partner)
    {
        foreach (var known in Combinations)
            if ((known.One == moved && known.Other == partner) || (known.One == partner && known.Other == moved))
                return known;
        return null;
    }

    static JewelHit HitWith(Qv_Jewel jewel, Qv_Jewel target) => new() { IsLeavesSpread = GameManager.CarriesLawn(jewel, target) };

    static void HidePictures(Qv_Jewel jewel, Qv_Jewel target)
    {
        jewel.SetJewelPicVisiable(false);
        target.SetJewelPicVisiable(false);
    }

    /// <summary>Lets the pieces circle each other before they go off.</summary>
    static Wait Compose(Qv_Jewel jewel, Qv_Jewel target)
    {
        HidePictures(jewel, target);
        var effect = jewel.CreateJewelForwardShakeEffect(target);
        return Wait.While(() => effect is { IsDestroyed: false, IsActive: true });
    }

    /// <summary>Whether a piece of the pair is still there. One that broke while the player watched may be back as another piece.</summary>
    static bool IsThere(Qv_Jewel piece) => piece is { IsActive: true, swiping: true };

    static void Hit(Qv_Jewel piece, in JewelHit hit)
    {
        if (IsThere(piece))
            piece.OnHit(hit);
    }

    static void TakeAway(Qv_Jewel piece)
    {
        if (IsThere(piece))
            piece.DestroyJewel();
    }

    /// <summary>Sets one piece off with the other in it. If something broke the first meanwhile, the other goes off alone.</summary>
    static void Load(Qv_Jewel carrier, Qv_Jewel load, in JewelHit hit)
    {
        if (carrier.isdestroyed || !IsThere(carrier))
        {
            Hit(load, hit with { missileinfo = null });
            return;
        }

        carrier.OnHit(hit with { target = load });
        if (!load.isdestroyed)
            TakeAway(load);
    }
}
