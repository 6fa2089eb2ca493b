using System.Numerics;

/// <summary>The icons at one side of the map, from the top down. A hidden one leaves no gap, and beyond four all shrink.</summary>
public sealed class IconColumn : Component
{
    public const float IconSize = 190;

    const int FullSizeIcons = 4;

    /// <summary>The share of a cell by which the column grows for each further icon.</summary>
    const float Growth = 0.4f;

    public Frame Frame { get; private set; } = null!;

    /// <summary>The parent of the icons. The column sets the local place of each, which is its middle.</summary>
    public SceneObject Icons { get; private set; } = null!;

    public Vector2 cellSize { get; set; } = new(IconSize, 236);

    /// <param name="corner">One of the parent's upper two.</param>
    public static IconColumn On(SceneObject parent, Vector2 corner, Vector2 offset)
    {
        var made = new SceneObject("icon column", parent);
        var frame = made.Add<Frame>(frame => frame.Pivot = corner).Hold(corner, Vector2.Zero, offset);
        return made.Add<IconColumn>(column => (column.Frame, column.Icons) = (frame, new SceneObject("icons", made)));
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

        var scale = new Vector2(count <= FullSizeIcons ? 1 : (FullSizeIcons + (count - FullSizeIcons) * Growth) / count);
        if (Icons.LocalScale != scale)
            Icons.LocalScale = scale;
    }
}
