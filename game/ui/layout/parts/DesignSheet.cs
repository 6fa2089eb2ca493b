namespace Zintaro.UI;

/// <summary>A frame in the size of the design, which shrinks with all that it holds on a screen that is lower.</summary>
public sealed class DesignSheet : Component
{
    protected override void OnWake() => Object.GetOrAdd<Frame>().Hold(Anchor.Center, Canvas.Design);

    protected override void OnEnabled() => OnLateStep();

    protected override void OnLateStep()
    {
        if (Object.GetAbove<Canvas>() is { } canvas)
            Object.LocalScale = new Vector2(MathF.Min(1, canvas.Size.Y / Canvas.Design.Y));
    }
}
