namespace VoZurovaRevevo.Triple;

/// <summary>A snake that can be hit on all its cells.</summary>
public class EleGluttonousSnake : EleCrate
{
    /// <summary>Any cell of its body, counted from the head.</summary>
    public virtual QvVector2Int GetRandomOffset() => default;
}
