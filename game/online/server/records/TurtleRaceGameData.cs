namespace VoZurovaRevevo.Client;

/// <summary>The race that the server last told of.</summary>
public sealed class TurtleRaceGameData : Singleton<TurtleRaceGameData>
{
    /// <summary>The player comes first.</summary>
    public List<ServerTurtleRace> turtleRaceRankings { get; } = [];
}
