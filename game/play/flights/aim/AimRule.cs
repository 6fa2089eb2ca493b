namespace VoZurovaRevevo.Triple;

/// <summary>What in a cell helps a target of the level: a line in the table of <see cref="MissileTarget"/>.</summary>
/// <param name="Target">The rule holds in levels that ask for this; without one, in all.</param>
/// <param name="Kind">Among the candidates of one kind only those of the highest priority stay.</param>
/// <param name="Find">The candidates of a cell; null stands for none.</param>
sealed record AimRule(TargetType? Target, MissileTarget.targetType Kind, Func<AimCell, IEnumerable<Component?>> Find)
{
    /// <summary>Whether the rule ends when its target is met.</summary>
    public bool WhileOpen { get; init; }

    public int Priority { get; init; }

    /// <summary>Whether the priority of a candidate is its lives, so that the toughest come first.</summary>
    public bool ByLives { get; init; }
}
