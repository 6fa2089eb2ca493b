namespace Zintaro.Platform;

/// <summary>Shows another object a second time, here, with all that can be seen below it. The original's own place and size don't matter.</summary>
public sealed class TwinView : View
{
    public SceneObject? Original { get; set; }

    /// <summary>Whether it is shown so small that <see cref="Sprite.Tiny"/> copies are drawn.</summary>
    public bool IsTiny { get; set; }

    protected internal override void Draw(DrawList list)
    {
        if (Original.Alive() is not { } original)
            return;
        list.IsTiny = IsTiny;
        Draw(original, list.Place, list);
        list.IsTiny = false;
    }

    static void Draw(SceneObject at, in Matrix3x2 place, DrawList list)
    {
        foreach (var component in at.ComponentList)
        {
            if (component is not View { IsRunning: true } view || view is ViewGroup)
                continue;
            list.Place = place;
            view.Draw(list);
        }

        foreach (var child in at.Children)
            Draw(child, child.ToParent * place, list);
    }
}
