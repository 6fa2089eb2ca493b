namespace Zintaro.Platform;

/// <summary>Leads a trait along up to four curves.</summary>
sealed class SmoothTrack<T>(string? child, Curve[] curves, Trait<T> trait, Func<SceneObject, T?> find) : Track(child, curves[0].Length)
    where T : class
{
    public override void Show(SceneObject target, float time)
    {
        if (find(target) is not { } thing)
            return;
        trait.Write(thing, new Vector4(At(0), At(1), At(2), At(3)));

        float At(int curve) => curve < curves.Length ? curves[curve].At(time) : 0;
    }
}
