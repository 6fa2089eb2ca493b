namespace VoZurovaRevevo.Triple;

/// <content>The counters on the screen keep their numbers while a reward that is stored already has yet to reach them.</content>
public sealed partial class TripleEngineData
{
    readonly List<CounterHold> _counterHolds = [];
    CounterHold? _untilShown;

    /// <summary>Whether anybody holds the counters.</summary>
    public bool GoldAddWait => _counterHolds.Count > 0;

    /// <summary>Holds the counters until the result is disposed.</summary>
    public CounterHold HoldCounters() => new(_counterHolds);

    /// <summary>Holds the counters for a grant, which can't tell who will show it.</summary>
    public void HoldCountersUntilShown() => _untilShown ??= HoldCounters();

    /// <summary>A reward is shown, or has landed: the grants let go. What others hold stays held.</summary>
    public void EndCounterWait()
    {
        _untilShown?.Dispose();
        _untilShown = null;
    }
}
