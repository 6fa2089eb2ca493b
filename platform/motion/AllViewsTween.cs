namespace Zintaro.Platform;

/// <summary>Leads one trait of everything that can be seen of an object and below it, each view from what it is.</summary>
sealed class AllViewsTween(Motion motion, SceneObject owner, Trait<View> trait, Vector4 to, float seconds) : Tween(motion, owner, seconds)
{
    readonly List<(View View, Vector4 From)> _views = [];

    private protected override void Begin()
    {
        foreach (var view in Owner!.GetAllBelow<View>(alsoSleeping: true))
            _views.Add((view, trait.Read(view)));
    }

    private protected override void Show(float done)
    {
        foreach (var (view, from) in _views)
            if (!view.IsDestroyed)
                trait.Write(view, done == 1 ? to : from + (to - from) * done);
    }
}
