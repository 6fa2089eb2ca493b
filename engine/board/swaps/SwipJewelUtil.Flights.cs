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
        target.CreateMissileWithPowerupsEffect(target.column, target.row);
        var hit = HitWith(jewel, target);
        jewel.missileCount = 2;
        jewel.PutAt(target.column, target.row);
        jewel.OnHit(hit with { target = target });
        yield return Wait.Seconds(BetweenPieces);
        Hit(target, hit with { target = jewel, usePos = true });
    }

    /// <summary>Three flying bombs, in the same way.</summary>
    static IEnumerator<Wait> SwipFlyTNTAndFlyTNT(Qv_Jewel jewel, Qv_Jewel target)
    {
        Loop.OnValidSwipe();
        jewel.flyTntCount = 2;
        yield return Compose(jewel, target);
        jewel.CreateMissileWithPowerupsEffect(target.column, target.row);
        var hit = HitWith(jewel, target);
        Hit(jewel, hit with { target = target });
        yield return Wait.Seconds(BetweenPieces);
        Hit(target, hit with { target = jewel, usePos = true });
    }

    /// <summary>Two missiles and a flying bomb.</summary>
    static IEnumerator<Wait> SwipFlyTNTAndMissile(Qv_Jewel jewel, Qv_Jewel target)
    {
        Loop.OnValidSwipe();
        var (missile, bomb) = Sort(powerUpType.MISSILE, jewel, target);
        missile.missileCount = 2;
        yield return Compose(jewel, target);
        jewel.CreateMissileWithPowerupsEffect(target.column, target.row);
        var hit = HitWith(jewel, target) with { usePos = true };
        Hit(missile, hit with { target = bomb });
        Hit(bomb, hit with { target = missile });
    }

    static IEnumerator<Wait> LoadMissile(Qv_Jewel jewel, Qv_Jewel target, missileType carried)
    {
        Loop.OnValidSwipe();
        target.CreateMissileWithPowerupsEffect(target.column, target.row);
        var hit = HitWith(jewel, target);
        var (missile, load) = Sort(powerUpType.MISSILE, jewel, target);
        // The missile starts where the two have met.
        if (missile == jewel)
            jewel.PutAt(target.column, target.row);
        Load(missile, load, hit with { missileinfo = new Missileinfo { missileType = carried, color = missile.color, horizontal = load.Horizontal } });
        yield break;
    }

    static IEnumerator<Wait> LoadFlyTNT(Qv_Jewel jewel, Qv_Jewel target, missileType carried)
    {
        Loop.OnValidSwipe();
        var (bomb, load) = Sort(powerUpType.FLYTNT, jewel, target);
        var color = load.color;
        yield return Compose(jewel, target);
        jewel.CreateMissileWithPowerupsEffect(target.column, target.row);
        Load(bomb, load, HitWith(jewel, target) with { missileinfo = new Missileinfo { missileType = carried, color = color } });
    }

    /// <summary>Puts the piece of a kind first.</summary>
    static (Qv_Jewel First, Qv_Jewel Other) Sort(powerUpType first, Qv_Jewel jewel, Qv_Jewel target) =>
        jewel.PowerUp == first ? (jewel, target) : (target, jewel);
}
