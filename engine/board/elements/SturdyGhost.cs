namespace VoZurovaRevevo.Triple;

/// <summary>The state of a ghost that takes two hits and moves by the clock. No level places one.</summary>
public abstract class SturdyGhost : Qv_Ghost
{
    public int HitPoints { get; set; } = 2;
    public float LastHitTime { get; set; }
    public bool isDestroyed { get; set; }
    public bool isMoving { get; set; }
    public QvVector2Int lastPosition { get; set; } = new(-1, -1);
    public float MoveInterval { get; set; } = 15;
    public float moveSpeed { get; set; } = 2;
    public float NextMove { get; set; }
}
