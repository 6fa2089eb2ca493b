using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>One end of a teleporter: pieces sink into the entrance and fall on from the exit.</summary>
public class Qv_Teleporter : Component
{
    /// <summary>The number that an exit shares with its entrance.</summary>
    public int Code { get; set; }

    public int Column { get; set; }
    public int Row { get; set; }
    public bool entrance { get; set; }

    /// <summary>Where the pieces of the cell fall.</summary>
    public eleDir dir { get; set; }

    /// <summary>The entrance of an exit.</summary>
    public Qv_Teleporter? target { get; set; }

    /// <summary>Whether the player sees the teleporter.</summary>
    public bool show { get; private set; } = true;

    public virtual void Hide() => show = false;

    /// <summary>Whether a piece waits in the entrance and its exit is free for it.</summary>
    public bool CanTeleport()
    {
        var hooks = QvMapDataDelegate.Instance;
        return QvMapData.Instance.gameMode is GameModes.Play or GameModes.Hint or GameModes.LevelCleared
            && IsTargetHaveVisibleJewel() && hooks.IsCellEmpty(Column, Row) && !hooks.IsBeCover(Column, Row);
    }

    /// <summary>Whether this is an exit and a piece that can move waits in its entrance.</summary>
    public bool IsTargetHaveVisibleJewel() => !entrance && target?.GetJewel() is { } jewel && !jewel.IsLocked();

    /// <summary>The piece that waits in an entrance.</summary>
    public Qv_Jewel? GetJewel() => entrance ? QvMapDataDelegate.Instance.PoolManager_GetJewelAtCoordination(Column, Row, true) : null;
}
