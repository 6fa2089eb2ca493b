namespace Zintaro.Qa;

/// <summary>Logs every special piece of the pool.</summary>
public sealed class CodeRead : DebugPanel
{
    public PoolManager? poolMan => Loop?.poolManager;

    protected override void Draw(IDebugGui gui)
    {
        using var disabled = gui.Disabled(poolMan is null);
        if (!gui.Button("ShowPowerUp") || poolMan is null)
            return;
        foreach (var jewel in poolMan.GetJewels().Where(static jewel => jewel.PowerUp != 0))
            Log.Info($"<color=blue>[{jewel.row}-{jewel.column}]:{(int)jewel.PowerUp} - {jewel.Object.Name} </color>");
    }
}
