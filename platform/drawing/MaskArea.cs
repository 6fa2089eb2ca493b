namespace Zintaro.Platform;

/// <summary>A shape that shows or hides the views that ask for it with <see cref="View.Masking"/>. It is not seen itself.</summary>
public sealed class MaskArea : Component
{
    const int CornersOfRound = 32;

    /// <summary>The corners of the shape in the object's own units, counter-clockwise and without dents.</summary>
    public Vector2[] Outline { get; set; } = Box(Vector2.One);

    /// <summary>A rectangle around the object's place.</summary>
    public static Vector2[] Box(Vector2 size) =>
        [new(-size.X / 2, -size.Y / 2), new(size.X / 2, -size.Y / 2), new(size.X / 2, size.Y / 2), new(-size.X / 2, size.Y / 2)];

    /// <summary>A circle, or an ellipse, around the object's place.</summary>
    public static Vector2[] Round(Vector2 size)
    {
        var corners = new Vector2[CornersOfRound];
        for (var i = 0; i < corners.Length; i++)
        {
            var (y, x) = MathF.SinCos(i * MathF.Tau / corners.Length);
            corners[i] = new Vector2(x, y) * size / 2;
        }

        return corners;
    }
}
