namespace VoZurovaRevevo.Triple;

/// <summary>Sends its obstacle to the target of that name, or to a ghost wall, when it breaks.</summary>
public class Qv_ObstacleCollect : Component
{
    public string ObstacleName { get; set; } = "";

    public void StartCollect() => EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_START_COLLECT, ObstacleName, Object);
}
