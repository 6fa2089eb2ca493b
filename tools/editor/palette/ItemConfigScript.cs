using static VoZurovaRevevo.Core.EventNames;

namespace ZintaroTools;

/// <summary>An entry of the palette: a folder, or an element, which a click makes the brush.</summary>
public sealed class ItemConfigScript(ItemConfigTabTreeView tree)
{
    const int None = -1;
    const float Height = 36;

    N_ItemConfig? _element;
    bool _canExpand;

    /// <summary>The element's id; -1 for a folder.</summary>
    public int Data => _element?.id ?? None;

    public itemDataType dataType => _element?.dataType ?? tree.dataType;

    public string mLabelText { get; private set; } = "";

    /// <summary>A folder shows its first element. An icon is read when it is first seen.</summary>
    public Sprite? mIcon => Children is [var first, ..] ? first.mIcon : EditorIcons.Of(_element);

    public bool IsSelected { get; set; }

    public bool IsExpanded { get; private set; }

    public List<ItemConfigScript> Children { get; } = [];

    public void Init()
    {
        _canExpand = false;
        IsExpanded = false;
        IsSelected = false;
    }

    /// <summary>Makes it a folder.</summary>
    public void SetItemInfo(string? iconSpriteName, string labelTxt)
    {
        Init();
        mLabelText = labelTxt;
    }

    public void SetItemInfo(N_ItemConfig config)
    {
        Init();
        _element = config;
        mLabelText = config.name;
    }

    public void SetExpandBtnVisible(bool visible) => _canExpand = visible;

    public void SetExpandStatus(bool expanded) => IsExpanded = expanded;

    public void OnExpandBtnClicked() => SetExpandStatus(!IsExpanded);

    public void OnItemClicked()
    {
        if (Data == None)
            return;
        tree.Select(this);
        var bus = EventSystem.Instance;
        bus.PushEvent(EVENT_LEVELTOOL_CLICKGRID, new SelectedCell(None, null, null, None));
        bus.PushEvent(EVENT_LEVELTOOL_ITEMICONONCLICK, Data);
        if (dataType != itemDataType.target)
            bus.PushEvent(EVENT_LEVELTOOL_FILTER_ENABLE, dataType);
    }

    internal void Draw(IDebugGui gui)
    {
        if (_canExpand)
        {
            DrawFolder(gui);
            return;
        }

        // Each tab keeps its choice, but only the brush that is held may look so.
        var isBrush = IsSelected && (LevelTool.Instance?.curSelectedId ?? Data) == Data;
        if (gui.Row($"{mLabelText}##{Data}", isBrush, mIcon, Height) == GuiClick.Left)
            OnItemClicked();
        if (gui.IsHovered && _element is { } element)
            gui.Tip($"{element.name} ({element.id})\n{Use(element)}");
    }

    static string Use(N_ItemConfig element) => element switch
    {
        { dataType: itemDataType.target } => "Click it, then a target slot",
        { isPlaceHolder: true } => "It comes with its element, and can't be painted alone",
        { itemType: itemType.SPAWN } => "Click a cell into which nothing falls",
        { itemType: itemType.JUMPLINE } => "Click the cells of the way, one after the other",
        _ when GameEnumFunc.IsChangeAbleSize(element.itemType) => "Drag over at least 2 x 2 cells",
        { size: { x: 1, y: 1 } } => "Click a cell, or drag over several",
        _ => $"Click to place it; it takes {element.size.x} x {element.size.y} cells",
    };

    void DrawFolder(IDebugGui gui)
    {
        var isOpen = IsExpanded;
        if (gui.Branch(mLabelText, ref isOpen, mIcon))
            OnExpandBtnClicked();
        if (!IsExpanded)
            return;
        using var twigs = gui.Twigs();
        Children.ForEach(child => child.Draw(gui));
    }
}
