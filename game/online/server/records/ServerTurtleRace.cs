namespace VoZurovaRevevo.Client;

/// <summary>One racer of the turtle race.</summary>
public sealed class ServerTurtleRace
{
    /// <summary>The levels won since the start.</summary>
    public int LevelCount { get; set; }

    public string? nickName { get; set; }
    public int headIcon { get; set; }
    public int headFrame { get; set; }
    public int turtle_rank { get; set; }

    /// <summary>The lane, counted from 1.</summary>
    public int infoIndex { get; set; }

    internal static ServerTurtleRace Read(Dictionary<string, object?> row) => new()
    {
        LevelCount = row.Int("levelCount") ?? 0,
        nickName = row.Name("nickname"),
        headIcon = row.Int("headicon") ?? 0,
        headFrame = row.Int("headframe") ?? 0,
        turtle_rank = row.Int("rank") ?? 0,
        infoIndex = row.Int("infoIndex") ?? 0,
    };
}
