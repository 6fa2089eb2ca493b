namespace Zintaro.Platform;

/// <summary>Ends what a scene stands on: all that lies below this view. A <see cref="CurtainView"/> can leave that in sight.</summary>
public sealed class GroundEnd : View
{
    protected internal override void Draw(DrawList list) => list.EndGround();
}
