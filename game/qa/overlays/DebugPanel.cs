namespace Zintaro.Qa;

/// <summary>A few lines or buttons for developers. All of them share one window, which can be moved and folded.</summary>
public abstract class DebugPanel : Component
{
    const float Width = 280, Height = 240, Margin = 8;

    /// <summary>The turn loop, while it has a level.</summary>
    protected static GameManager? Loop => GameManager.current is { level: not null } loop ? loop : null;

    protected abstract void Draw(IDebugGui gui);

    protected sealed override void OnGui(IDebugGui gui)
    {
        using var window = gui.Window("Debug", Margin, gui.Height - Height - PssInfo.Height, Width, Height);
        using var group = gui.Group(GetType().Name);
        Draw(gui);
    }
}
