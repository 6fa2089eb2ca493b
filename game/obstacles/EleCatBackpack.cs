namespace VoZurovaRevevo.Triple;

/// <summary>Falls like a jewel, and can only be hit while it is open.</summary>
public class EleCatBackpack : Qv_Jewel
{
    /// <summary>Opens or closes, after each move.</summary>
    public virtual void UpdateState()
    {
    }
}
