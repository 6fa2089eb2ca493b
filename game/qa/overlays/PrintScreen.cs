namespace Zintaro.Qa;

/// <summary>Logs the size of the picture in pixels.</summary>
public sealed class PrintScreen : DebugPanel
{
    protected override void Draw(IDebugGui gui)
    {
        if (gui.Button("Print Screen"))
            Log.Info($"with:{World.Drawing.Screen.X}, height:{World.Drawing.Screen.Y}");
    }
}
