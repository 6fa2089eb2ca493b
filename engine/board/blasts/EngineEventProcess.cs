using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Runs the blasts that reach over the board. They go on when the piece that began them is gone.</summary>
public static class EngineEventProcess
{
    const float StepOfLine = 0.05888f, SlowerStep = 0.04f;

    /// <summary>How far lines reach, whatever the size of the board.</summary>
    const int ReachAcross = 8, ReachUp = 10;

    static GameManager Loop => GameManager.current!;

    public static Routine StartLineexplosion(LineBlast blast) => Loop.StartRoutine(LineExplosion(blast));

    public static Routine StartBoomExplosion(BombBlast blast) => Loop.StartRoutine(BoomExplosion(blast));

    /// <summary>Hits the cells to both sides, two at a time.</summary>
    static IEnumerator<Wait> LineExplosion(LineBlast blast)
    {
        using var hold = Turn.Hold("line", Holding.Pieces);
        var number = QvMapData.Instance.GetEffectHitIndex();
        var first = new Side(blast.IsLeavesSpread);
        var second = new Side(blast.IsLeavesSpread);
        for (var i = 1; i <= (blast.horizontal ? ReachAcross : ReachUp); i++)
        {
            var (before, behind) = Utils.GetNeighbourCoordinate(blast.column, blast.row, i, blast.horizontal);
            first.Hit(blast, before, number);
            second.Hit(blast, behind, number);
            if (first.HasEnded)
                blast.eff?.StopEffect(true, first.End);
            if (second.HasEnded)
                blast.eff?.StopEffect(false, second.End);
            if (blast.horizontal || QvMapData.Instance.IsOnBoard(before.x, before.y) || QvMapData.Instance.IsOnBoard(behind.x, behind.y))
                yield return Wait.Seconds(StepOfLine + (blast.hitAll ? SlowerStep : 0));
        }
    }

    /// <summary>Hits the cells around a bomb. Those that hold no plain piece, and other bombs, take a step each.</summary>
    static IEnumerator<Wait> BoomExplosion(BombBlast blast)
    {
        using var hold = Turn.Hold("bomb", Holding.Pieces);
        if (blast.isGameOnHit)
            Loop.OnHit(new CellHit(blast.column, blast.row) { jewel = blast.jewel, powerup = powerUpType.BOMB, isEffectHit = blast.isEffectHit });
        var board = QvMapData.Instance;
        var hooks = QvMapDataDelegate.Instance;
        var carriesLawn = blast.isLeavesSpread || board.GetLeavesSpreadAtLocationBomb(blast.column, blast.row);
        var isSlow = blast.powerUp == powerUpType.BOMB;
        foreach (var cell in board.GetNeighborCellsBombDiamond(blast.column, blast.row, big: !isSlow))
        {
            if (hooks.PoolManager_GetJewelAtLocation(cell.x, cell.y) is not { } jewel || Loop.level.IsCellLocked(cell.x, cell.y))
            {
                Loop.OnHit(new CellHit(cell.x, cell.y) { jewel = blast.jewel, powerup = powerUpType.BOMB, isEffectHit = true, IsLeavesSpread = carriesLawn });
                if (isSlow)
                    yield return Wait.Frame;
                continue;
            }

            if (isSlow && jewel.PowerUp == powerUpType.BOMB)
                yield return Wait.Frame;
            if (!jewel.orbShooting)
                jewel.OnHit(new JewelHit { target = blast.jewel, isEffectHit = true, IsLeavesSpread = carriesLawn });
        }

        if (carriesLawn && !hooks.Level_CanLeavesSpreadAtLocation(blast.column, blast.row))
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_ADD_PIECE, itemType.SPREAD, blast.column, blast.row);
    }

    /// <summary>One half of a line.</summary>
    sealed class Side(bool carriesLawn)
    {
        bool _carriesLawn = carriesLawn;

        public bool HasEnded { get; private set; }

        public QvVector2Int End { get; private set; }

        public void Hit(LineBlast blast, QvVector2Int cell, int number)
        {
            if (HasEnded || !QvMapData.Instance.IsOnBoard(cell.x, cell.y))
                return;
            var jewel = Loop.poolManager.GetJewelAtCoordination(cell.x, cell.y, false);
            _carriesLawn = Loop.JewelBeHitByLine(jewel, cell, _carriesLawn, blast, number);
            // A lily pad stops the line.
            HasEnded = !blast.hitAll && jewel is { IsLilipad: true };
            End = cell;
        }
    }
}
