namespace VoZurovaRevevo.Client;

/// <summary>A row of a ranking by stars.</summary>
public sealed record ServerStarRanking(int starCount, string? nickName, int headIcon, int headFrame)
{
    internal static ServerStarRanking Read(Dictionary<string, object?> row) =>
        new(row.Int("starCount") ?? 0, row.Name("nickname"), row.Int("headicon") ?? 0, row.Int("headframe") ?? 0);
}
