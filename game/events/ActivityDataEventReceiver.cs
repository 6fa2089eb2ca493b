/// <summary>Has the live events load and reset their values together with the player's. Only the winning streak and the discount pack store any yet.</summary>
public sealed class ActivityDataEventReceiver : MonoSingleton<ActivityDataEventReceiver>
{
    public void Create()
    {
        ActivityData.Instance.winningStreakData.Init();
        ActivityData.Instance.discountGiftPackData.Init();
    }
}
