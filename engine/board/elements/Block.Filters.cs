namespace VoZurovaRevevo.Triple;

/// <content>What lies between a hit and the obstacle. Each filter answers true when the hit ends there.</content>
public abstract partial class Block
{
    /// <summary>Whether it is out of view or destroyed; a destroyed one may hold its cell for a moment longer.</summary>
    protected bool IsOutOfReach => IsDestroyed || !inView;

    /// <summary>A rope that can break takes the hit of a match on its other side.</summary>
    protected bool RopeStops(in HitArgs hit) =>
        hit is { neighborHit: true, jewel: { } jewel } && QvMapData.Instance.ExistRopeWhichCanBeHitted(new(jewel.column, jewel.row), new(column, row));

    /// <summary>A match beside it fails at a rope, and a windmill beside it has no colour to give.</summary>
    protected bool MatchBesideFails(in HitArgs hit) =>
        hit is { neighborHit: true, effectHit: false, jewel: { } jewel } && (jewel.PowerUp == powerUpType.WIND_MILL || RopeStops(hit));

    /// <summary>Gives the hit to the cloud, leaves or chain on its own cell. Of the hit only the strike is left.</summary>
    protected bool CoverTakes(in HitArgs hit)
    {
        if (GameManager.current?.level?.GetTopBlockAtLocationInView(column, row) is not { } cover || cover == this)
            return false;
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_GAMEMANAGER_ONHIT, new CellHit(column, row) { mortalStrikeIndex = hit.mortalStrikeIndex });
        return true;
    }
}
