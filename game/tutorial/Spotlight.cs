using System.Numerics;

/// <summary>A hole with a golden rim in the mask of a window. It stays on one part of that window.</summary>
public sealed class Spotlight : Component
{
    Frame _lit = null!, _rim = null!;
    DimHole _hole = null!;

    /// <param name="mask">Has the scale of <paramref name="lit"/>.</param>
    public static void On(SceneObject mask, Frame lit)
    {
        var made = new SceneObject("spotlight", mask);
        var rim = Layout.PictureOn(made, "guide_frame");
        rim.KeepsClicks = false;
        made.Add(new Spotlight { _lit = lit, _rim = rim.Frame, _hole = made.Add<DimHole>() });
    }

    protected override void OnLateStep()
    {
        Position = new Vector3(_lit.Area.Placed(_lit.Object.ToWorld).Center, 0);
        (_hole.Size, _rim.Size) = (_lit.Size, _lit.Size + new Vector2(2 * CellBackgroundGuide.GlowWidth));
    }
}
