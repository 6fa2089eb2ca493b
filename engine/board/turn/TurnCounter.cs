namespace VoZurovaRevevo.Triple;

/// <summary>Holds the turn while more things have begun than ended, for those who tell both by events.</summary>
public sealed class TurnCounter(string who, Holding what = Holding.End)
{
    TurnHold? _hold;

    public int Count { get; private set; }

    public void Add(int change)
    {
        Count += change;
        if (Count > 0)
        {
            _hold ??= Turn.Hold(who, what);
            return;
        }

        _hold?.Dispose();
        _hold = null;
    }
}
