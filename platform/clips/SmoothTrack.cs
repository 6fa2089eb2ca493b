using System.Numerics;

namespace Zintaro.Platform;

/// <summary>Leads a trait along up to four curves.</summary>
sealed class SmoothTrack<T>(string? child, Curve[] curves, Trait<T> trait, Func<SceneObject, T?> find) : Track(child, curves[0].Length)
    where T : class
{
    public override void Show(SceneObject target, float time)
    {
        if (find(target) is not { } thing)
            return;
        var value = Vector4.Zero;
        for (var i = 0; i < curves.Length; i++)
            value[i] = curves[i].At(time);
        trait.Write(thing, value);
    }
}
