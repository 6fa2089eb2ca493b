namespace VoZurovaRevevo.Triple;

/// <summary>The beam of a line blaster.</summary>
public sealed class LineEffectControl : Component
{
    /// <summary>Breaks the beam off on one side, at the last cell that it reaches.</summary>
    public void StopEffect(bool isFirstSide, QvVector2Int cell)
    {
    }
}
