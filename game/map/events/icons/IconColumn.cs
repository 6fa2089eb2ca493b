using System.Numerics;

/// <summary>The icons at one side of the map, from the top down. A hidden one leaves no gap, and beyond four all shrink.</summary>
public sealed class IconColumn : Component
{
    public const float IconSize = 190;

    const int FullSizeIcons = 4;

    /// <summary>The share of a cell by which the column grows for each further icon.</summary>
    const float Growth = 0.4f;

    /// <summary>The height of the bottom bar and the small buttons above it.</summary>
    const float Foot = 436;

    Frame _side = null!;

    /// <summary>A dark glass behind shrunken icons, which would be lost in the landscape.</summary>
    Frame _rail = null!;

    public Frame Frame { get; private set; } = null!;

    /// <summary>The parent of the icons. The column sets the local place of each, which is its middle.</summary>
    public SceneObject Icons { get; private set; } = null!;

    public Vector2 cellSize { get; set; } = new(IconSize, 236);

    /// <summary>The height that the icons may take.</summary>
    float Room => Math.Max(IconSize, _side.Size.Y + Frame.Offset.Y - Foot);

    /// <param name="corner">One of the parent's upper two.</param>
    public static IconColumn On(SceneObject parent, Vector2 corner, Vector2 offset)
    {
        var made = new SceneObject("icon column", parent);
        var frame = made.Add<Frame>(frame => frame.Pivot = corner).Hold(corner, Vector2.Zero, offset);
        var rail = Layout.PictureOn(made, "event_rail");
        (rail.KeepsClicks, rail.Object.Active) = (false, false);
        var icons = new SceneObject("icons", made);
        return made.Add<IconColumn>(column => (column._side, column.Frame, column._rail, column.Icons) = (parent.Get<Frame>()!, frame, rail.Frame, icons));
    }

    protected override void OnLateStep()
    {
        var count = 0;
        var x = (Anchor.Center.X - Frame.Pivot.X) * cellSize.X;
        foreach (var icon in Icons.Children)
        {
            if (!icon.Active)
                continue;
            var place = new Vector3(x, -IconSize / 2 - count++ * cellSize.Y, 0);
            if (icon.LocalPosition != place)
                icon.LocalPosition = place;
        }

        // A column that a short screen has made small already may hold more of them.
        var length = (FullSizeIcons + Math.Max(0, count - FullSizeIcons) * Growth) * cellSize.Y;
        var cells = Math.Min(length, Room) / Object.LocalScale.Y / cellSize.Y;
        var scale = new Vector2(count <= cells ? 1 : cells / count);
        if (Icons.LocalScale != scale)
            Icons.LocalScale = scale;
        FitRail(count, x, scale.X);
    }

    void FitRail(int count, float x, float scale)
    {
        const float beside = 6, above = 18;
        _rail.Object.Active = count > FullSizeIcons;
        var size = new Vector2(IconSize * scale + 2 * beside, count * cellSize.Y * scale + above);
        if (_rail.Object.Active && _rail.Size != size)
            _rail.Hold(Anchor.Center, size, new Vector2(x * scale, above - size.Y / 2));
    }
}
