namespace VoZurovaRevevo.Triple;

/// <summary>The shadow of something that flies over the board.</summary>
public sealed class Qv_SceneObject2DShadow : Component
{
    Tween? _landing;

    /// <summary>How high the thing flies, and so how far away its shadow lies.</summary>
    public float HeightZ { get; set; } = 1;

    /// <summary>Brings the shadow back below the thing in the last <paramref name="duration"/> seconds of a flight.</summary>
    public void ShadowCloseToObject_Countdown(float flytime, float duration)
    {
        _landing?.Stop();
        float? height = null;
        _landing = Object.Change(1, 0, duration, left => HeightZ = (height ??= HeightZ) * left).Ease(Ease.Linear).Delay(flytime - duration);
    }
}
