namespace VoZurovaRevevo.Triple;

/// <summary>Holds the turn while more things have begun than ended, for those who tell both by events.</summary>
public sealed class TurnCounter(string who, Holding what = Holding.End)
{
    TurnHold? _hold;

    /// <summary>What has begun and not ended. It is 0 again when the hold is lost, so that nobody waits for it for ever.</summary>
    public int Count
    {
        get => _hold is { IsOver: true } ? 0 : field;
        private set;
    }

    public void Add(int change)
    {
        // A count that was never taken back has lost its hold by now, and its end may still come.
        if (_hold is { IsOver: true })
        {
            Count = 0;
            _hold = null;
        }

        Count = Math.Max(0, Count + change);
        if (Count > 0)
        {
            _hold ??= Turn.Hold(who, what);
            return;
        }

        _hold?.Dispose();
        _hold = null;
    }
}
