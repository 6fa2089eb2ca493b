namespace ZintaroTools;

/// <summary>The status line: the cell under the mouse, the edit layer and the brush. It also shows the strip of keys.</summary>
public sealed class MsgViewCtrl : Component
{
    const float LayerAt = 190, BrushAt = 420;

    static readonly (string Hands, string Does)[] Painting =
    [
        ("Click", "paint"), ("Drag", "fill"), ("Right click", "drop the brush"), ("Ctrl+Z", "undo"), ("Ctrl+Y", "redo"),
        ("Ctrl+S", "save"), ("← →", "previous, next level"),
    ];

    static readonly (string Hands, string Does)[] Selecting =
    [
        ("Click", "a picture to paint with it, a cell to select it"), ("Del", "remove"), ("Ctrl+C", "copy"), ("Ctrl+V", "paste"),
        .. Painting[3..],
    ];

    public string curCol { get; private set; } = "";

    public string curRow { get; private set; } = "";

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_LEVELTOOL_REFRESH_CURCOORD, EventProcess);

    protected override void OnDestroyed() =>
        EventSystem.Instance.UnRegistEventHandle(EventNames.EVENT_LEVELTOOL_REFRESH_CURCOORD, EventProcess);

    protected override void OnGui(IDebugGui gui)
    {
        var brush = LevelTool.Instance?._curselectedItemConfig;
        using (gui.Panel("Keys", EditorLayout.Instance.Keys))
            foreach (var (hands, does) in brush is null ? Selecting : Painting)
            {
                gui.Label(hands, GuiTone.Accent);
                gui.Beside();
                gui.Label($"{does}    ", GuiTone.Quiet);
                gui.Beside();
            }

        using var status = gui.Panel("Status", EditorLayout.Instance.Status);
        Entry(gui, "Cell", IsOnBoard() ? $"column {curCol}, row {curRow}" : "none", IsOnBoard());
        gui.Beside(LayerAt);
        Entry(gui, "Layer", LayerNames.Of(LevelTool.Instance?.curEditDataType ?? default), isSet: true);
        gui.Beside(BrushAt);
        Entry(gui, "Brush", brush is null ? "none" : $"{brush.name} ({brush.id})", brush is not null);
    }

    static void Entry(IDebugGui gui, string name, string value, bool isSet)
    {
        gui.Label(name, GuiTone.Quiet);
        gui.Beside();
        gui.Label(value, isSet ? GuiTone.Plain : GuiTone.Quiet);
    }

    /// <summary>Off the board the cell is (-1, -1).</summary>
    bool IsOnBoard() => NumberText.Whole(curCol) >= 0;

    void EventProcess(string cmd, object? p)
    {
        if (p is QvVector2Int cell)
        {
            curRow = $"{cell.x}";
            curCol = $"{cell.y}";
        }
    }
}
