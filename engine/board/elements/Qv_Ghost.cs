using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>A ghost that sits on a jewel and wanders.</summary>
public class Qv_Ghost : Component
{
    public int column { get; set; }
    public int row { get; set; }

    /// <summary>Whether hits on neighbouring cells hit the ghost too.</summary>
    public bool neighbors { get; set; }

    public virtual void OnHit(powerUpType powerup)
    {
    }

    public void SetLocation(int _column, int _row) => (column, row) = (_column, _row);
}
