namespace Zintaro.Platform;

/// <summary>Changes nothing: its time and its call are all there is to it.</summary>
sealed class CallTween(Motion motion, SceneObject? owner) : Tween(motion, owner, 0)
{
    private protected override void Show(float done) { }
}
