namespace VoZurovaRevevo.Triple;

/// <summary>The lives that levels of the tower cost.</summary>
public sealed class GoldLifeData : Singleton<GoldLifeData>
{
    bool _isUpdating;

    /// <summary>Whether the countdown to the next life is being advanced, which the tower's window does while it is open.</summary>
    public static bool isUpdating
    {
        get => Instance._isUpdating;
        set => Instance._isUpdating = value;
    }
}
