namespace VoZurovaRevevo.Triple;

/// <summary>Sewage under a piece, which a match clears.</summary>
public class EleSewage : Component
{
    /// <summary>Whether its part of the board is shown.</summary>
    public bool inView { get; set; } = true;

    public virtual void OnHit()
    {
    }
}
