namespace VoZurovaRevevo.Triple;

/// <summary>Tells under which name its obstacle is collected when it breaks.</summary>
public sealed class Qv_ObstacleCollect : Component
{
    public string ObstacleName { get; set; } = "";
}
