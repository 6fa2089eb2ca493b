/// <summary>Has the live events load and reset their values together with the player's. Only the winning streak stores any yet.</summary>
public sealed class ActivityDataEventReceiver : MonoSingleton<ActivityDataEventReceiver>
{
    public void Create() => ActivityData.Instance.winningStreakData.Init();
}
