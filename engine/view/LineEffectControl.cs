namespace VoZurovaRevevo.Triple;

/// <summary>The beam of a line blaster.</summary>
public sealed class LineEffectControl : Component
{
    /// <summary>Breaks the beam off on one side, at the last cell that it reaches.</summary>
    /// <param name="right">Whether it is the right or upper side.</param>
    public void StopEffect(bool right, QvVector2Int pos, bool horizontal)
    {
    }
}
