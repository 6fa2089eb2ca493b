namespace ZintaroTools;

/// <summary>A row that shows one element of a cell or of a brush.</summary>
public sealed class SelCellItemInfoCtrl
{
    const float IconSize = 32, ButtonAt = 260;

    public Tool_Item item { get; private set; } = null!;

    public SelCellInfoType ctrlType { get; private set; }

    /// <summary>Whether it has a button that removes it.</summary>
    public bool delBtn { get; private set; }

    public void SetInfo(SelCellInfoType type, Tool_Item item)
    {
        ctrlType = type;
        this.item = item;
        UpdateUI();
    }

    public void UpdateUI() => delBtn = ctrlType == SelCellInfoType.game;

    public void DelBtnOnClick() => EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_DELITEM, this);

    internal static SelCellItemInfoCtrl Of(SelCellInfoType type, Tool_Item item)
    {
        var row = new SelCellItemInfoCtrl();
        row.SetInfo(type, item);
        return row;
    }

    internal void Draw(IDebugGui gui)
    {
        gui.Picture(EditorIcons.Of(item.config), IconSize);
        gui.Beside();
        gui.Label(item.config.name);
        gui.Tip(item.config.description);
        if (!delBtn)
            return;
        gui.Beside(ButtonAt);
        if (gui.Button($"Remove##{item.config.id}"))
            DelBtnOnClick();
        gui.Tip("Take it out of this list");
    }
}
