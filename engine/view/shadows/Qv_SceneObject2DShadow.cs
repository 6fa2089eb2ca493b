namespace VoZurovaRevevo.Triple;

/// <summary>Gives something that flies a shadow, which drifts away as it rises and comes back below it as it lands.</summary>
public class Qv_SceneObject2DShadow : Component
{
    /// <summary>Leaves the order of the shadow as it is.</summary>
    public const int AnyOrder = -1;

    Routine? _change, _takeOff, _landing;

    /// <summary>Whether the shadow is a part of the object and turns with it.</summary>
    public bool IsFollowUp { get; set; }

    /// <summary>Whether the shadow is that of the object's own picture, and not of the biggest one on it.</summary>
    public bool IsOnCurrentObject { get; set; }

    /// <summary>The height at which the object appears, if it is not the usual one.</summary>
    public float ObjectHeight { get; set; }

    /// <summary>How long the object takes to rise when it appears; 0 if it is up already.</summary>
    public float FarFromTime { get; set; }

    public int SortingOrder { get; set; } = AnyOrder;

    /// <summary>How high the object flies: 0 on the board, 1 as usual.</summary>
    public float HeightZ { get; set; } = 1;

    static bool IsShown => Engine.Instance.engineConfig.GetInt(Tunables.showShadow) == 1;

    static SceneObject2DShadowManager Shadows => SceneObject2DShadowManager.Instance;

    /// <summary>Rises from the board. A landing that was under way is called off.</summary>
    public void ShadowFarFromObject(float duration, float toscale = 1) => Change(0, toscale, duration, _landing);

    /// <summary>Comes down from where the object is. A take-off that was under way is called off.</summary>
    public void ShadowCloseToObject(float duration) => Change(HeightZ, 0, duration, _takeOff);

    /// <summary>Lies on the board for a while and then rises.</summary>
    public void ShadowFarFromObject_Startnow(float waittime, float duration)
    {
        HeightZ = 0;
        _takeOff?.Stop();
        _takeOff = StartRoutine(ShadowFarFromObject_Startnow_routine(waittime, duration));
    }

    /// <summary>Comes down at the end of a flight.</summary>
    public void ShadowCloseToObject_Countdown(float flytime, float duration)
    {
        _landing?.Stop();
        _landing = StartRoutine(ShadowCloseToObject_Countdown_routine(flytime, duration));
    }

    protected override void OnEnabled()
    {
        if (!IsShown)
            return;
        Shadows.AddShadow(Object, IsFollowUp, IsOnCurrentObject);
        if (ObjectHeight != 0)
            HeightZ = ObjectHeight;
        if (FarFromTime != 0)
            ShadowFarFromObject(FarFromTime, HeightZ);

        // A flight that begins after the late step would show its shadow on the first cell for a frame.
        OnLateStep();
    }

    protected override void OnLateStep()
    {
        if (IsShown)
            Shadows.UpdateTransform(Object, HeightZ, IsFollowUp, SortingOrder);
    }

    protected override void OnDisabled() => Shadows.DelShadow(Object);

    IEnumerator<Wait> ShadowFarFromObject_Startnow_routine(float waittime, float duration)
    {
        yield return Wait.Seconds(waittime);
        ShadowFarFromObject(duration);
    }

    IEnumerator<Wait> ShadowCloseToObject_Countdown_routine(float flytime, float duration)
    {
        yield return Wait.Seconds(flytime - duration);
        ShadowCloseToObject(duration);
    }

    void Change(float from, float to, float duration, Routine? opposite)
    {
        if (duration <= 0)
            return;
        if (_change is { IsDone: false })
        {
            _change.Stop();
            opposite?.Stop();
        }

        _change = StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            var start = Clock.Now;
            for (var done = 0f; done < 1;)
            {
                done = Math.Min(1, (float)(Clock.Now - start) / duration);
                HeightZ = float.Lerp(from, to, done);
                yield return Wait.Frame;
            }
        }
    }
}
