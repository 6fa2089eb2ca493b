namespace VoZurovaRevevo.Triple;

/// <summary>Breaks piece by piece, from its tail.</summary>
public class EleSnake : Block
{
    /// <summary>The cell of the piece that breaks next, counted from the snake's own.</summary>
    public virtual QvVector2Int GetHitPos() => default;

    /// <summary>Where the piece that breaks next is seen.</summary>
    public virtual System.Numerics.Vector3 GetNextHitPos() => Position;

    public override void OnHit(in HitArgs hit)
    {
    }
}
