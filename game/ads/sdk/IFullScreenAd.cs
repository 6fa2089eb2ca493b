namespace Provane.Adrotator;

/// <summary>An ad that covers the game. It is shown once, and ends in either <see cref="Closed"/> or <see cref="FailedToShow"/>.</summary>
public interface IFullScreenAd : IAd
{
    event Action? Opening;

    event Action? FailedToShow;

    /// <summary>One with a reward was watched to its end. It comes before <see cref="Closed"/>.</summary>
    event Action? RewardEarned;

    event Action? Closed;

    bool IsLoaded { get; }
}
