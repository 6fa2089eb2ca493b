namespace Zintaro.Platform;

/// <summary>Draws the frame's background once more, over all that lies below. At full alpha what it hides is not drawn at all.</summary>
public sealed class CurtainView : View
{
    /// <summary>Whether the curtain leaves all in sight that lies below the scene's <see cref="GroundEnd"/>, and not only the background.</summary>
    public bool KeepsGround { get; set; }

    protected internal override void Draw(DrawList list) => list.RepeatBackground(Alpha, KeepsGround);
}
