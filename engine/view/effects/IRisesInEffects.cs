namespace VoZurovaRevevo.Triple;

/// <summary>Something on the board that shines through an effect which passes over it.</summary>
public interface IRisesInEffects
{
    /// <summary>What rises; null for nothing.</summary>
    View? HighLightObj { get; }
}
