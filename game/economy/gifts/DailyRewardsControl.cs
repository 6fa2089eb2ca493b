/// <summary>The button of the daily check-in.</summary>
public sealed class DailyRewardsControl : Component
{
    /// <summary>Counts down to the next free gift.</summary>
    public void SetNextFreeTime()
    {
    }
}
