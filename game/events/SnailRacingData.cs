/// <summary>The player's place in the snail race.</summary>
public sealed class SnailRacingData
{
    /// <summary>Wins less losses.</summary>
    public int Steps { get; private set; }

    public void AddWinningStreak() => Steps++;

    public void ReduceWinningStreak() => Steps = Math.Max(0, Steps - 1);
}
