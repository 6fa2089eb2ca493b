/// <summary>What a chest holds, and whom it tells. The awards are granted as the chest gets them: one that is never opened loses nothing.</summary>
/// <param name="Items">The awards.</param>
public sealed record ChestAwards(List<GameItemConf> Items)
{
    /// <summary>Where the awards come from, for the reports.</summary>
    public GameEnum.OutputType Source { get; init; } = GameEnum.OutputType.none;

    /// <inheritdoc cref="CounterUpdate.Wait"/>
    public float GoldAddWait { get; init; }

    public bool HideBanner { get; init; }

    /// <summary>Whether nothing is given at all.</summary>
    public bool JustShow { get; init; }

    /// <summary>Runs when the player opens the chest.</summary>
    public Action? Opened { get; init; }

    /// <summary>Runs when the player collects the awards.</summary>
    public Action? Got { get; init; }

    /// <summary>Runs once, however the window ends.</summary>
    public Action? Closed { get; init; }
}
