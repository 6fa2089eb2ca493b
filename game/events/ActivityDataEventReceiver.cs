/// <summary>Has the live events load and reset their values together with the player's. Only the winning streak and the discount pack store any yet.</summary>
public sealed class ActivityDataEventReceiver : MonoSingleton<ActivityDataEventReceiver>
{
    public void Create()
    {
        ActivityData.Instance.winningStreakData.Init();
        ActivityData.Instance.discountGiftPackData.Init();
    }

    protected override void Init() => EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_ACTVITY_INITALL, LoadCounters);

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(EventNames.EVENT_ACTVITY_INITALL, LoadCounters);

    void LoadCounters(string cmd, object? param) => UserDataHandle.LoadDailyData();
}
