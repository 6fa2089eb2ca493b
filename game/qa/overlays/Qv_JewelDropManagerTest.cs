namespace Zintaro.Qa;

/// <summary>Asks the planner of steered drops for the way to a cell, or for one more special piece.</summary>
public sealed class Qv_JewelDropManagerTest : DebugPanel
{
    const float ButtonWidth = 200, ButtonHeight = 100;

    readonly Qv_JewelDropManager _dropManager = new();
    int col, row;

    public List<powerUpType> drops { get; } = [powerUpType.LINE, powerUpType.BOMB, powerUpType.MISSILE];

    protected override void Draw(IDebugGui gui)
    {
        gui.NumberField("Column", ref col);
        gui.NumberField("Row", ref row);
        using var disabled = gui.Disabled(Loop is null);
        if (gui.Button("FindPath", ButtonWidth, ButtonHeight))
            Log.Info(_dropManager.FindPosDropPath(col, row) is { } path
                ? $"FindPath: [{col},{row}]:{string.Concat(path.Select(static cell => $"({cell.x},{cell.y})"))}"
                : "l is null");
        using (gui.Disabled(drops.Count == 0))
            if (gui.Button("AddPowerUpDropJewelColor", ButtonWidth, ButtonHeight))
                Loop?.jewelDropManager.AddPowerUpNeedDrop(drops[World.Sparkle.Range(0, drops.Count)]);
    }
}
