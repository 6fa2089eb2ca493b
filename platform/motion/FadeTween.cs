namespace Zintaro.Platform;

/// <summary>Fades everything that can be seen of an object and below it, each view from its own alpha.</summary>
sealed class FadeTween(Motion motion, SceneObject owner, float to, float seconds) : Tween(motion, owner, seconds)
{
    readonly List<(View View, float From)> _views = [];

    private protected override void Begin()
    {
        foreach (var view in Owner!.GetAllBelow<View>(alsoSleeping: true))
            _views.Add((view, view.Alpha));
    }

    private protected override void Show(float done)
    {
        foreach (var (view, from) in _views)
            if (!view.IsDestroyed)
                view.Alpha = done == 1 ? to : from + (to - from) * done;
    }
}
