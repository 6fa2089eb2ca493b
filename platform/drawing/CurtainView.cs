namespace Zintaro.Platform;

/// <summary>Draws the frame's background once more, over all that lies below. At full alpha what it hides is not drawn at all.</summary>
public sealed class CurtainView : View
{
    protected internal override void Draw(DrawList list) => list.RepeatBackground(Alpha);
}
