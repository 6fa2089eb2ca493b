namespace VoZurovaRevevo.Client;

/// <summary>A row of a ranking by crowns.</summary>
public sealed record ServerCrownRanking(int crownCount, string? nickName, int headIcon, int headFrame)
{
    internal static ServerCrownRanking Read(Dictionary<string, object?> row) =>
        new(row.Int("crownCount") ?? 0, row.Name("nickname"), row.Int("headicon") ?? 0, row.Int("headframe") ?? 0);
}
