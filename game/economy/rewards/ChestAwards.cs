/// <summary>What a chest holds, and what happens when it is opened.</summary>
/// <param name="Items">The awards.</param>
public sealed record ChestAwards(List<GameItemConf> Items)
{
    /// <summary>Where the awards come from, for the records.</summary>
    public GameEnum.OutputType Source { get; init; } = GameEnum.OutputType.none;

    /// <summary>Seconds that the counter of coins waits for those that fly to it.</summary>
    public float GoldAddWait { get; init; }

    public bool HideBanner { get; init; }

    /// <summary>Whether the awards are the player's as soon as the window is there.</summary>
    public bool GetItemWhenCreate { get; init; }

    /// <summary>Whether nothing is given at all.</summary>
    public bool JustShow { get; init; }

    public Action? Closed { get; init; }

    public Action? Got { get; init; }
}
