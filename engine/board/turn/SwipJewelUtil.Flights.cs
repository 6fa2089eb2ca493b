using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>Pairs that send something out.</content>
public static partial class SwipJewelUtil
{
    /// <summary>A missile that carries a line.</summary>
    static IEnumerator<Wait> SwipLineAndMissile(Qv_Jewel jewel, Qv_Jewel target) => LoadMissile(jewel, target, missileType.LINE);

    /// <summary>A missile that carries a bomb.</summary>
    static IEnumerator<Wait> SwipBoomAndMissile(Qv_Jewel jewel, Qv_Jewel target) => LoadMissile(jewel, target, missileType.BOOM);

    /// <summary>A flying bomb that carries three rows and three columns.</summary>
    static IEnumerator<Wait> SwipFlyTNTAndLine(Qv_Jewel jewel, Qv_Jewel target) => LoadFlyTNT(jewel, target, missileType.FLYTNT_LINE);

    static IEnumerator<Wait> SwipBoomAndFlyTNT(Qv_Jewel jewel, Qv_Jewel target) => LoadFlyTNT(jewel, target, missileType.FLYTNT_BOOM);

    /// <summary>Three missiles: two of the moved piece and one of its partner.</summary>
    static IEnumerator<Wait> SwipTwoMissile(Qv_Jewel jewel, Qv_Jewel target)
    {
        Loop.OnValidSwipe();
        jewel.CreateMissileWithPowerupsEffect(target.column, target.row);
        var hit = HitWith(jewel, target);
        jewel.missileCount = 2;
        jewel.PutAt(target.column, target.row);
        jewel.OnHit(hit with { target = target });
        yield return Wait.Seconds(BetweenPieces);
        target.OnHit(hit with { target = jewel, usePos = true });
    }

    /// <summary>Three flying bombs, in the same way.</summary>
    static IEnumerator<Wait> SwipFlyTNTAndFlyTNT(Qv_Jewel jewel, Qv_Jewel target)
    {
        Loop.OnValidSwipe();
        yield return Compose(jewel, target);
        jewel.CreateMissileWithPowerupsEffect(target.column, target.row);
        var hit = HitWith(jewel, target);
        jewel.flyTntCount = 2;
        jewel.OnHit(hit with { target = target });
        yield return Wait.Seconds(BetweenPieces);
        target.OnHit(hit with { target = jewel, usePos = true });
    }

    /// <summary>Two missiles and a flying bomb.</summary>
    static IEnumerator<Wait> SwipFlyTNTAndMissile(Qv_Jewel jewel, Qv_Jewel target)
    {
        Loop.OnValidSwipe();
        yield return Compose(jewel, target);
        jewel.CreateMissileWithPowerupsEffect(target.column, target.row);
        var hit = HitWith(jewel, target) with { usePos = true };
        var (missile, bomb) = Sort(powerUpType.MISSILE, jewel, target);
        missile.missileCount = 2;
        missile.OnHit(hit with { target = bomb });
        bomb.OnHit(hit with { target = missile });
    }

    static IEnumerator<Wait> LoadMissile(Qv_Jewel jewel, Qv_Jewel target, missileType carried)
    {
        Loop.OnValidSwipe();
        HidePictures(jewel, target);
        jewel.CreateMissileWithPowerupsEffect(target.column, target.row);
        var hit = HitWith(jewel, target);
        var (missile, load) = Sort(powerUpType.MISSILE, jewel, target);
        // The missile starts where the two have met.
        if (missile == jewel)
            jewel.PutAt(target.column, target.row);
        missile.OnHit(hit with { target = load, missileinfo = new Missileinfo { missileType = carried, color = missile.color, horizontal = load.Horizontal } });
        TakeUp(load);
        yield break;
    }

    static IEnumerator<Wait> LoadFlyTNT(Qv_Jewel jewel, Qv_Jewel target, missileType carried)
    {
        Loop.OnValidSwipe();
        yield return Compose(jewel, target);
        jewel.CreateMissileWithPowerupsEffect(target.column, target.row);
        var hit = HitWith(jewel, target);
        var (bomb, load) = Sort(powerUpType.FLYTNT, jewel, target);
        bomb.OnHit(hit with { target = load, missileinfo = new Missileinfo { missileType = carried, color = load.color } });
        TakeUp(load);
    }

    /// <summary>Puts the piece of a kind first.</summary>
    static (Qv_Jewel First, Qv_Jewel Other) Sort(powerUpType first, Qv_Jewel jewel, Qv_Jewel target) =>
        jewel.PowerUp == first ? (jewel, target) : (target, jewel);
}
