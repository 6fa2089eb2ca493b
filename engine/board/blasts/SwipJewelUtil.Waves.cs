namespace VoZurovaRevevo.Triple;

/// <content>Hits many cells at once, by a map of what is shown of the board: its row 0 is the lowest that is shown.</content>
public static partial class SwipJewelUtil
{
    /// <summary>Columns and rows of the maps.</summary>
    public const int WaveGrid = 11;

    /// <summary>Marks a cell that a wave has reached.</summary>
    const float Done = 999;

    public static void HitCellByValue(int[,] jewelMap, int value, in WaveHit hit)
    {
        for (var c = 0; c < WaveGrid; c++)
            for (var r = 0; r < WaveGrid; r++)
                if (jewelMap[c, r] == value)
                    HitCell(c, r + QvMapData.Instance.bottom, hit);
    }

    /// <summary>Hits the cells that are no further away than this, each once.</summary>
    public static void HitCellByDistance(float[,] jewelMap1, float distance, in WaveHit hit)
    {
        for (var c = 0; c < WaveGrid; c++)
            for (var r = 0; r < WaveGrid; r++)
                if (jewelMap1[c, r] <= distance)
                {
                    jewelMap1[c, r] = Done;
                    HitCell(c, r + QvMapData.Instance.bottom, hit);
                }
    }

    /// <summary>How far each cell is from the given one, and how far the furthest is.</summary>
    internal static float[,] MeasureDistances(int column, int row, out float furthest)
    {
        var map = new float[WaveGrid, WaveGrid];
        furthest = 1;
        for (var c = 0; c < WaveGrid; c++)
            for (var r = 0; r < WaveGrid; r++)
                furthest = Math.Max(furthest, map[c, r] = Vector2.Distance(new Vector2(c, r), new Vector2(column, row)));
        return map;
    }

    static void HitCell(int c, int r, in WaveHit hit)
    {
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_BOSS_HIT, powerUpType.WIND_MILL, c, r);
        if (!hit.onlyJewel && Loop.level.GetGhostAtLocation(c, r) is { } ghost)
            ghost.OnHit(powerUpType.WIND_MILL);
        else if (!hit.onlyJewel && Loop.level.GetBlockAtLocationInView(c, r) is { } block)
            block.OnHit(new HitArgs { powerup = powerUpType.WIND_MILL, DirectDestruction = true, column = c, row = r, effectHit = true, effHitIndex = hit.effHitIndex });
        else if (Loop.poolManager.GetJewelAtLocationInView(c, r) is { } jewel && !(hit.skipWindWell && jewel.color == Qv_Jewel.Orb))
            jewel.OnHit(new JewelHit { isEffectHit = true, IsLeavesSpread = hit.IsLeavesSpread });
    }
}
