namespace VoZurovaRevevo.Triple;

/// <summary>A target that a range of levels shares.</summary>
public sealed record LongMapInfo(int id = 0, int startLev = 0, int endLev = 0, int targetId = 0, int targetValue = 0);
