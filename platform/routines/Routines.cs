namespace Zintaro.Platform;

/// <summary>All running routines of a world, in the order in which they began.</summary>
public sealed class Routines
{
    readonly World _world;
    readonly List<Routine> _all = [];

    /// <summary>Whether a routine may wait for that place of a step. Most wait for the frame, and the other rounds are then left out.</summary>
    readonly bool[] _isAwaited = new bool[Enum.GetValues<WaitKind>().Length];

    bool _someEnded;

    internal Routines(World world) => _world = world;

    public int Count => _all.Count;

    internal Log Log => _world.Log;
    internal Clock Clock => _world.Clock;

    /// <summary>Numbers the rounds in which routines go on, three in each step.</summary>
    internal long Round { get; private set; }

    internal Routine Start(Component host, IEnumerator<Wait> steps)
    {
        var mayRun = !host.IsDestroyed && host.Object.IsActive;
        var routine = new Routine(this, host, steps, mayRun);
        if (!mayRun)
        {
            // What was destroyed in this step may still be called until the step ends, and that is nobody's mistake.
            if (!host.IsDestroyed)
                Log.Warning($"{host} can't run a routine while it sleeps.");
            routine.Stop();
            return routine;
        }

        _all.Add(routine);
        routine.Resume();
        return routine;
    }

    internal void Await(WaitKind place) => _isAwaited[(int)place] = true;

    internal void Resume(WaitKind place)
    {
        Round++;
        if (place != WaitKind.Frame && !_isAwaited[(int)place])
            return;

        _isAwaited[(int)place] = false;
        var count = _all.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = _all[i];
            if (routine.IsDone)
                _someEnded = true;
            else if (routine.Waiting == place && !routine.Host.IsDestroyed && IsDue(routine))
                routine.Resume();
            if (routine.Waiting == place)
                Await(place);
        }

        if (!_someEnded)
            return;
        _all.RemoveAll(static r => r.IsDone);
        _someEnded = false;
    }

    internal void StopAll(Component host)
    {
        for (var i = 0; i < _all.Count; i++)
            if (_all[i].Host == host)
                _all[i].Stop();
    }

    internal void OwnerSleeps(SceneObject owner)
    {
        for (var i = 0; i < _all.Count && owner.Hosted > 0; i++)
            if (_all[i].Host.Object == owner)
                _all[i].Stop();
    }

    internal static IEnumerator<Wait> Later(float seconds, Action call)
    {
        yield return Wait.Seconds(seconds);
        call();
    }

    internal static IEnumerator<Wait> Again(float first, float period, Action call)
    {
        yield return Wait.Seconds(first);
        while (true)
        {
            call();
            yield return Wait.Seconds(period);
        }
    }

    bool IsDue(Routine routine)
    {
        try
        {
            return routine.IsDue();
        }
        catch (Exception e)
        {
            Log.Exception(e, routine.Host.ToString());
            routine.Stop();
            return false;
        }
    }
}
