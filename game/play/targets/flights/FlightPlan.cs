/// <summary>How the things of a target get to its slot. Times are in seconds.</summary>
/// <param name="Kind">How a thing flies that is collected by the name of its target.</param>
sealed record FlightPlan(FlightKind Kind)
{
    static readonly FlightPlan Usual = new(FlightKind.Picture), Jewel = new(FlightKind.Jewel), Itself = new(FlightKind.Itself);

    /// <summary>How long the thing itself stays on the board before it flies its arc.</summary>
    public float Rest { get; init; }

    /// <summary>Whether it grows on the way, and swings upright.</summary>
    public bool Swells { get; init; }

    /// <summary>Whether the thing itself throws a shadow; a picture always does.</summary>
    public bool HasShadow { get; init; } = true;

    /// <summary>By how many cells a picture lands below the slot.</summary>
    public float LandsLower { get; init; }

    /// <summary>The state that it plays at the end of a straight flight.</summary>
    public string EndState { get; init; } = "flyTarget_8";

    /// <summary>How long it stays on the slot after that.</summary>
    public float Lingers { get; init; }

    /// <summary>Whether the thing itself is destroyed when it has arrived; all others are put to sleep.</summary>
    public bool IsDestroyed { get; init; }

    public static FlightPlan Of(TargetType type) => type switch
    {
        TargetType.red or TargetType.yellow or TargetType.blue or TargetType.green or TargetType.pink or TargetType.orange => Jewel,
        TargetType.HardRock => Itself with { Rest = 0.4f, Swells = true, IsDestroyed = true },
        TargetType.Flower => Itself with { Rest = 0.4f, Swells = true },
        TargetType.DogEnd => Itself with { Rest = 0.2f, Swells = true },
        TargetType.DogFood => Itself with { Rest = 0.4f },
        TargetType.Gem => Itself with { HasShadow = false },
        TargetType.fish or TargetType.GluttonousSnake or TargetType.CatBackpack => Itself,
        TargetType.Penguin => new(FlightKind.Straight),
        TargetType.BirdCage => new(FlightKind.Straight) { EndState = "bird2", IsDestroyed = true },
        TargetType.Boss => new(FlightKind.Straight) { Lingers = 0.3f },
        TargetType.Dragon => Usual with { HasShadow = false },
        TargetType.Snake => Usual with { LandsLower = 0.35f, EndState = "SnakeEnd" },
        TargetType.Tortoise => new(FlightKind.Dive),
        TargetType.FishTank => new(FlightKind.None),
        _ => Usual,
    };
}
