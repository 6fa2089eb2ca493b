namespace ZintaroTools;

/// <summary>Keeps the board between the panels: centres it sideways, and gives up as little of the usual view as makes it fit.</summary>
public sealed class BoardFitting : Component
{
    /// <summary>In cells: the room on each side of the board, in which spawners stand.</summary>
    const float Margin = 1;

    protected override void OnLateStep()
    {
        if (LevelTool.Instance is not { curLevConfig: { } level } tool || Get<Camera>() is not { } camera)
            return;
        var (bottom, top) = (tool.visibleRow.X, tool.visibleRow.Y);
        var cells = new Vector2(level.col, top - bottom + 1);
        var (free, needed) = (EditorLayout.Instance.BoardPixels, cells + new Vector2(2 * Margin));
        var widestCell = Math.Min(free.Width / needed.X, free.Height / needed.Y);
        if (widestCell <= 0)
            return;

        camera.Size = Math.Max(tool.UsualView.Size, camera.Screen.Y / (2 * widestCell));
        var centred = new Vector2(0, bottom) + (cells - Vector2.One) / 2 - (free.Center - camera.Screen / 2) / camera.PixelsPerUnit;
        var spare = Math.Max(free.Height / camera.PixelsPerUnit - needed.Y, 0) / 2;
        Position = Position with { X = centred.X, Y = Math.Clamp(tool.UsualView.Y, centred.Y - spare, centred.Y + spare) };
    }
}
