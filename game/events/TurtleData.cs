/// <summary>What the server has said of the turtle race.</summary>
public sealed class TurtleData
{
    /// <summary>Its value is not 0 while the player is in a race.</summary>
    public const string InTurtleRace = nameof(InTurtleRace);

    public Dictionary<string, int> TurtleRaceData { get; } = [];
}
