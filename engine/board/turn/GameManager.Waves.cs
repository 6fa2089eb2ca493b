using System.Numerics;
using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>Effects that reach all over the board.</content>
public sealed partial class GameManager
{
    const float WaveStep = 0.6f, WaveTime = 0.05f, BetweenMissiles = 0.4f;

    /// <summary>Hits all that is shown, in a wave that spreads from a cell.</summary>
    public IEnumerator<Wait> HitAllCellByDistance(int column, int row, bool IsLeavesSpread)
    {
        using var hold = Turn.Hold("wave", Holding.Pieces);
        var number = Board.GetEffectHitIndex();
        Board.hitingAll = true;
        try
        {
            var (reached, end) = (0f, Vector2.Distance(default, new Vector2(level.Columns, level.Rows)));
            for (var reach = 1f; reached <= end; reached = reach, reach += WaveStep)
            {
                for (var c = 0; c < level.Columns; c++)
                    for (var r = 0; r < level.Rows; r++)
                        if (Vector2.Distance(new Vector2(c, r), new Vector2(column, row)) is var distance && distance <= reach && (distance > reached || reached == 0))
                            HitByWave(c, r, IsLeavesSpread, number);
                yield return Wait.Seconds(WaveTime);
            }
        }
        finally
        {
            Board.hitingAll = false;
        }
    }

    void HitByWave(int c, int r, bool carriesLawn, int number)
    {
        Events.PushSynchronizationEvent(EventNames.EVENT_BOSS_HIT, powerUpType.WIND_MILL, c, r);
        if (level.GetGhostAtLocation(c, r) is { } ghost)
            ghost.OnHit(powerUpType.WIND_MILL);
        else if (level.GetBlockAtLocationInView(c, r) is { } block)
            block.OnHit(new HitArgs { powerup = powerUpType.WIND_MILL, DirectDestruction = true, column = c, row = r, effectHit = true, effHitIndex = number });
        else
            level.GetJewelInView(c, r)?.OnHit(new JewelHit { isEffectHit = true, IsLeavesSpread = carriesLawn });
    }

    /// <summary>Sends missiles out, one after the other. With doubled missiles one more comes that carries nothing.</summary>
    IEnumerator<Wait> AddMissileAttack(string color, Vector3 pos, int col, int row, Missileinfo? missileinfo, int missileCount)
    {
        using var hold = Turn.Hold("missiles");
        var count = missileCount + (Board.isDoubleMissile ? 1 : 0);
        for (var i = 0; i < count; i++)
        {
            if (i > 0)
                yield return Wait.Seconds(BetweenMissiles);
            var carriesLawn = QvMapDataDelegate.Instance.Level_GetLeavesSpreadAtLocation(col, row);
            Events.PushSynchronizationEvent(EventNames.EVENT_MISSILE_ATTACK, QvGameEffect.AddMissile(color, pos), carriesLawn, i < missileCount ? missileinfo : null);
        }
    }
}
