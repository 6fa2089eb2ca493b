namespace VoZurovaRevevo.Core;

/// <summary>Hosts routines for whoever sleeps or has no object, and outlives the scene.</summary>
public sealed class RoutineManager : Component
{
    public static RoutineManager Instance => Known<RoutineManager>.Or(Create);

    static RoutineManager Create()
    {
        var host = new SceneObject("CoManager");
        host.Add<DontUnload>();
        return host.Add<RoutineManager>();
    }
}
