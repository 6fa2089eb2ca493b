using System.Numerics;

namespace Zintaro.Platform;

/// <content>Walks through the living objects once a frame and puts what can be seen in order.</content>
public sealed partial class Drawing
{
    readonly DrawOrder _order = new();

    /// <summary>Fills <paramref name="list"/> with all that the camera sees now. It changes nothing in the world.</summary>
    public void Draw(DrawList list)
    {
        list.Clear();
        _order.Clear();
        var around = new Surroundings(_order, null, Camera.Seen);
        foreach (var root in _world.Scenes.Roots)
            Visit(root, around);
        _order.Draw(list);
    }

    void Visit(SceneObject at, in Surroundings outer)
    {
        if (!at.IsActive || at.IsDestroyed)
            return;

        var inner = outer;
        foreach (var component in at.ComponentList)
        {
            if (!component.IsRunning || component.IsDestroyed)
                continue;
            if (component is ClipArea clip)
                inner = inner with { Clip = inner.Clip.Within(clip.Area.Placed(at.ToWorld)) };
            if (component is not View view)
                continue;

            Add(view, at.ToWorld, inner);
            if (view is ViewGroup group)
            {
                group.Members.Clear();
                inner = group.KeepsTreeOrder ? inner with { Tree = group.Members } : inner with { Sorted = group.Members, Tree = null };
            }
        }

        foreach (var child in at.Children)
            Visit(child, inner);
    }

    static void Add(View view, in Matrix3x2 place, in Surroundings around)
    {
        if (around.Tree is { } tree && !view.HasLayer)
            tree.AddInFront(view, place, around.Clip);
        else
            around.Sorted.Add(view, place, around.Clip);
    }

    /// <summary>What the parents of an object decide for it.</summary>
    readonly record struct Surroundings(DrawOrder Sorted, DrawOrder? Tree, Rect Clip);
}
