namespace Zintaro.Platform;

/// <summary>What a world is told before it begins.</summary>
public sealed record WorldOptions
{
    public int Seed { get; init; } = 1;

    /// <summary>The player's own folder; without one nothing outlives the world.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The folder of shipped files; the one beside the program when none is given.</summary>
    public string? ContentFolder { get; init; }

    /// <summary>Whether a shipped file that is missing or damaged ends the game, with a <see cref="Refusal"/> that names it.</summary>
    public bool GuardsContent { get; init; }

    /// <summary>Whether the date is the system's, and live events come and go with it. Only a player's world has a calendar.</summary>
    /// <remarks>Any other begins at <see cref="Clock.FixedStart"/>, so that no test and no automatic play depends on the day on which it runs.</remarks>
    public bool FollowsCalendar { get; init; }
}
