/// <summary>Holds what the player has reached in each live event.</summary>
public sealed class ActivityData : Singleton<ActivityData>
{
    public SwitchRuntimeMan switchRuntimeMan { get; } = new();
    public SeasonData seasonData { get; } = new();
    public WinningStreakData winningStreakData { get; } = new();
}
