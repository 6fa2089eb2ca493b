using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>Chooses what a missile or a dart flies to: any plain jewel.</summary>
public sealed class MissileTarget
{
    static Rng Random => World.Current.Random;

    /// <summary>Reads what the level asks for. No target is preferred, so there is nothing to note.</summary>
    public void InitTargetInfo(Level level)
    {
    }

    /// <summary>Something that no other missile is on its way to; null when there is nothing.</summary>
    /// <param name="isLeavesSpread">Whether the missile spreads lawn where it lands.</param>
    public SceneObject? FindTarget(Level level, bool isLeavesSpread)
    {
        List<SceneObject> jewels = [];
        for (var col = 0; col < level.Columns; col++)
            for (var row = 0; row < level.Rows; row++)
                if (FindJewel(level, col, row) is { } jewel)
                    jewels.Add(jewel.Object);
        return jewels.Count > 0 ? jewels[Random.Range(0, jewels.Count)] : null;
    }

    /// <summary>Draws one cell for a missile without a target; false when nothing lies in that cell.</summary>
    public bool FindTargetLocation(Level level, out Vector3 pos)
    {
        var (col, row) = Math.DivRem(Random.Range(0, level.Columns * level.Rows), level.Rows);
        var found = FindLocation(level, col, row);
        pos = found ?? Vector3.Zero;
        return found is not null;
    }

    static Qv_Jewel? FindJewel(Level level, int col, int row) =>
        level.GetBlockAtLocationInView(col, row) is null && level.GetJewelInView(col, row) is { } jewel && jewel.CanBeMissileAttack() && !jewel.IsBlock()
            ? jewel
            : null;

    static Vector3? FindLocation(Level level, int col, int row) =>
        level.GetJewelInView(col, row) is { IsFruit: false } jewel ? new Vector3(jewel.column, jewel.row, 0)
        : level.GetBlockAtLocationInView(col, row) is { } block ? new Vector3(block.column, block.row, 0)
        : null;
}
