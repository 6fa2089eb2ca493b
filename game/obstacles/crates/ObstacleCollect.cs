namespace VoZurovaRevevo.Triple;

/// <inheritdoc/>
public sealed class ObstacleCollect : Qv_ObstacleCollect;
