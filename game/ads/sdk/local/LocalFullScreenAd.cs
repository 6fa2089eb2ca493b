namespace Provane.Adrotator;

/// <summary>A video or an interstitial that is an <see cref="AdPlaceholder"/>.</summary>
sealed class LocalFullScreenAd(LocalAdSdk sdk, AdFormat format, string unitId) : LocalAd(sdk, format, unitId), IFullScreenAd
{
    /// <summary>A reward takes a step through the adapter's queue and the bus, and one more to the window that waits for it.</summary>
    const int StepsOfReward = 2;

    public event Action? Opening;

    public event Action? FailedToShow;

    public event Action? RewardEarned;

    public event Action? Closed;

    bool HasReward => Format != AdFormat.Interstitial;

    public override void Show()
    {
        if (IsLoaded && Sdk[Format] == StandIn.Local && AdPlaceholder.current is null)
            Sdk.StartRoutine(Play(AdPlaceholder.Open(HasReward)));
        else
            Sdk.Later(() => FailedToShow?.Invoke());
        IsLoaded = false;
    }

    IEnumerator<Wait> Play(AdPlaceholder screen)
    {
        Sdk.TellShowing(Format);
        Sdk.Later(() => Opening?.Invoke());
        Pay();
        yield return Wait.Until(() => screen.IsWatched || screen.IsCancelled || screen.IsDestroyed);
        if (screen.IsDestroyed)
        {
            Sdk.Later(() => FailedToShow?.Invoke());
            yield break;
        }

        if (screen.IsWatched && HasReward)
        {
            // The close waits for it, or a watched video would be taken for a cancelled one.
            Sdk.Later(() => RewardEarned?.Invoke());
            for (var step = 0; step < StepsOfReward; step++)
                yield return Wait.Frame;
        }

        screen.Object.Destroy();
        Sdk.Later(() => Closed?.Invoke());
    }
}
