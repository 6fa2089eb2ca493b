using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>Shows only the part of a tall board that is played: hides the rest behind the background, and closes the frame. It belongs below the camera.</summary>
public sealed class PartFrame : View
{
    /// <summary>How far a corner reaches along each side.</summary>
    const float Corner = 3 / 8f;

    readonly Sprite? _edge = PictureNames.Find("board_edge"), _corner = PictureNames.Find("board_corner_outer");

    public DisplaySize Fitter { get; set; } = null!;

    /// <summary>The background that lies over the rest of the board, too.</summary>
    public ScreenPicture Background { get; set; } = null!;

    protected override void Draw(DrawList list)
    {
        if (Fitter.Part is not { } part || _edge is null || _corner is null)
            return;

        var camera = Fitter.uiCamera;
        var (left, right) = (part.Left - camera.Position.X, part.Right - camera.Position.X);
        var (bottom, top) = (part.Bottom - camera.Position.Y, part.Top - camera.Position.Y);

        var all = Rect.Endless;
        Background.Draw(list, all with { Bottom = top });
        Background.Draw(list, all with { Top = bottom });
        // The board's own frame goes on behind the corners.
        Background.Draw(list, new Rect(all.Left, top - Corner, left, top));
        Background.Draw(list, new Rect(right, top - Corner, all.Right, top));
        Background.Draw(list, new Rect(all.Left, bottom, left, bottom + Corner));
        Background.Draw(list, new Rect(right, bottom, all.Right, bottom + Corner));

        var place = list.Place;
        var length = (right - left - 2 * Corner) / _edge.Size.Y;
        Lay(_edge, (left + right) / 2, top, 1, length);
        Lay(_edge, (left + right) / 2, bottom, 3, length);
        Lay(_corner, right, top, 0);
        Lay(_corner, left, top, 1);
        Lay(_corner, left, bottom, 2);
        Lay(_corner, right, bottom, 3);

        void Lay(Sprite sprite, float x, float y, int turn, float stretch = 1)
        {
            list.Place = Matrix3x2.CreateScale(1, stretch) * Matrix3x2.CreateRotation(turn * MathF.PI / 2) * Matrix3x2.CreateTranslation(x, y) * place;
            list.Picture(sprite, Color);
        }
    }
}
