namespace VoZurovaRevevo.Triple;

/// <summary>Knows the pieces that are being swapped or carried, so that the player waits for them.</summary>
public sealed class MovingJewelManager : Singleton<MovingJewelManager>
{
    readonly HashSet<Qv_Jewel> _moving = [];

    public void Add(Qv_Jewel jewel) => _moving.Add(jewel);

    public void Del(Qv_Jewel jewel) => _moving.Remove(jewel);

    public void Reset() => _moving.Clear();

    /// <summary>Whether any of them still moves; those that are gone are forgotten.</summary>
    public bool IsJewelMoving()
    {
        _moving.RemoveWhere(static jewel => !jewel.IsRunning);
        return _moving.Count > 0;
    }
}
