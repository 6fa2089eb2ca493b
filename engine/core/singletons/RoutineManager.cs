namespace VoZurovaRevevo.Core;

/// <summary>Hosts routines for whoever sleeps or has no object, and outlives the scene.</summary>
public sealed class RoutineManager : Component
{
    public static RoutineManager Instance
    {
        get
        {
            var known = World.Current.Get<Known>();
            return known.Manager.Alive() ?? (known.Manager = Create());
        }
    }

    static RoutineManager Create()
    {
        var host = new SceneObject("CoManager");
        host.Add<DontUnload>();
        return host.Add<RoutineManager>();
    }

    sealed class Known
    {
        public RoutineManager? Manager { get; set; }
    }
}
