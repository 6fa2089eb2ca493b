/// <summary>What the reward window holds, and whom it tells.</summary>
/// <param name="Items">The awards.</param>
public sealed record GiftAwards(List<GameItemConf> Items)
{
    /// <summary>Where the awards come from, for the reports.</summary>
    public GameEnum.OutputType Source { get; init; } = GameEnum.OutputType.none;

    /// <summary>Whether they are granted as the window is filled.</summary>
    public bool Grant { get; init; }

    /// <summary>Nothing is granted, whatever <see cref="Grant"/> says, and the map goes on showing what was collected.</summary>
    public bool JustShow { get; init; }

    /// <inheritdoc cref="CounterUpdate.Wait"/>
    public float GoldAddWait { get; init; }

    /// <summary>The scene that the claim starts, if any.</summary>
    public string SceneName { get; init; } = "";

    /// <summary>The key of a text that names the kind of award.</summary>
    public string Heading { get; init; } = "";

    public Action? Claimed { get; init; }

    /// <summary>Runs for each award that reaches the package outside the map.</summary>
    public Action? Arrived { get; init; }

    /// <summary>Runs once, however the window ends.</summary>
    public Action? Closed { get; init; }
}
