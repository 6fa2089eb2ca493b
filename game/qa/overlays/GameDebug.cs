namespace Zintaro.Qa;

/// <summary>Logs the board, row by row.</summary>
public sealed class GameDebug : DebugPanel
{
    public GameManager? manager => Loop;

    protected override void Draw(IDebugGui gui)
    {
        using (gui.Disabled(manager is null))
            if (gui.Button("PrintMap"))
                manager?.level.PrintMap();
    }
}
