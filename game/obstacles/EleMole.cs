namespace VoZurovaRevevo.Triple;

/// <summary>Can only be hit while it looks out of its hole.</summary>
public class EleMole : EleCrate
{
    public bool inHole { get; set; }

    /// <summary>Comes out or goes in, after each move.</summary>
    public virtual void UpdateState()
    {
    }
}
