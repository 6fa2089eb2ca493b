namespace VoZurovaRevevo.Triple;

/// <summary>Pieces that are still to come and would match where they end.</summary>
public sealed record MatchInfo(GameEnum.powerUpType powerUpType, List<DropPathInfo> dropPathList);
