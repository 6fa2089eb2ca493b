/// <summary>Knows the obstacles of the level by their kind.</summary>
public sealed class EleManager : Singleton<EleManager>
{
    public List<EleBoss> bossList { get; } = [];
}
