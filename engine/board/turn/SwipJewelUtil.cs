using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>The pairs of special pieces that go off together when they are swapped.</summary>
public static class SwipJewelUtil
{
    static readonly Combination[] Combinations =
    [
        new(powerUpType.LINE, powerUpType.LINE, true, HitBoth),
        new(powerUpType.MISSILE, powerUpType.MISSILE, true, HitBoth),
        new(powerUpType.MISSILE, powerUpType.LINE, true, HitBoth),
        new(powerUpType.MISSILE, powerUpType.BOMB, true, HitBoth),
        new(powerUpType.LINE, powerUpType.BOMB, true, HitBoth),
        new(powerUpType.BOMB, powerUpType.BOMB, true, HitBoth),
        new(powerUpType.WIND_MILL, powerUpType.WIND_MILL, true, SwipTwoWindmill),
        new(powerUpType.LINE, powerUpType.FLYTNT, false, HitBoth),
        new(powerUpType.FLYTNT, powerUpType.FLYTNT, false, HitBoth),
        new(powerUpType.FLYTNT, powerUpType.BOMB, false, HitBoth),
        new(powerUpType.MISSILE, powerUpType.FLYTNT, false, HitBoth),
    ];

    public static Combination? Find(powerUpType moved, powerUpType partner)
    {
        foreach (var known in Combinations)
            if ((known.One == moved && known.Other == partner) || (known.One == partner && known.Other == moved))
                return known;
        return null;
    }

    static IEnumerator<Wait> HitBoth(Qv_Jewel jewel, Qv_Jewel target)
    {
        GameManager.current!.OnValidSwipe();
        jewel.OnHit(new JewelHit { target = target });
        target.OnHit(new JewelHit { target = jewel });
        yield break;
    }

    static IEnumerator<Wait> SwipTwoWindmill(Qv_Jewel jewel, Qv_Jewel target)
    {
        GameManager.current!.OnValidSwipe();
        target.OnHit(new JewelHit { target = jewel, powerup = jewel.PowerUp, orbSelectColor = jewel.color });
        yield break;
    }
}
