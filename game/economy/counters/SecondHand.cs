/// <summary>Tells a counter when to work: in the step in which the player's clock shows another second.</summary>
/// <remarks>Seconds added up from steps drift against that clock, and a countdown would now and then skip one.</remarks>
sealed class SecondHand
{
    long _second = -1;

    /// <summary>Ask once a step. The first answer is true.</summary>
    public bool HasMoved(Clock clock)
    {
        var before = _second;
        _second = clock.LocalTicks / TimeSpan.TicksPerSecond;
        return _second != before;
    }
}
