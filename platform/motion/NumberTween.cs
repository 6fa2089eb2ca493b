namespace Zintaro.Platform;

/// <summary>Leads a number from one value to another.</summary>
sealed class NumberTween(Motion motion, SceneObject? owner, float from, float to, float seconds, Action<float> set) : Tween(motion, owner, seconds)
{
    private protected override void Show(float done) => set(done == 1 ? to : from + (to - from) * done);
}
