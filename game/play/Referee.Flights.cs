using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>Flies missiles and darts to any jewel.</content>
public sealed partial class Referee
{
    const float FlightTime = 0.8f;

    const int SideOfBigBomb = 5;

    IEnumerator<Wait> Fly(object?[] start)
    {
        using var hold = Turn.Hold("missile");
        var carriesLawn = (bool)start[1]!;
        var carried = start.Length > 2 ? (Missileinfo?)start[2] : null;
        if (Loop.level.GetRandomNonePowerUpJewel() is not { } target)
            yield break;
        target.IsButterflyAttack = true;
        var (c, r) = (target.column, target.row);
        yield return Wait.Seconds(FlightTime);
        if (target.IsActive)
            (c, r) = (target.column, target.row);
        Land(c, r, carriesLawn);
        foreach (var cell in Reach(carried, c, r))
            Land(cell.x, cell.y, carriesLawn);
        if (carried is { missileType: missileType.LINE or missileType.FLYTNT_LINE })
            EngineEventProcess.StartLineexplosion(new LineBlast(c, r, carried.horizontal) { IsLeavesSpread = carriesLawn });
        if (carried is { missileType: missileType.BOOM })
            EngineEventProcess.StartBoomExplosion(new BombBlast(c, r) { isLeavesSpread = carriesLawn });
    }

    static List<QvVector2Int> Reach(Missileinfo? carried, int c, int r) =>
        carried is { missileType: missileType.FLYTNT_NORMAL or missileType.FLYTNT_BOOM } ? Loop.level.GetBombSquarePos(c, r, SideOfBigBomb) : [];

    static void Land(int c, int r, bool carriesLawn)
    {
        if (Loop.level.GetJewelInView(c, r) is { } jewel && !Loop.level.IsCellLocked(c, r))
            jewel.OnHit(new JewelHit { IsLeavesSpread = carriesLawn });
        else
            Loop.OnHit(new CellHit(c, r) { powerup = powerUpType.MISSILE, isEffectHit = true });
    }
}
