namespace ZintaroTools;

/// <summary>The colour of the fish in a tank.</summary>
public sealed class FishTankCtrl : ColorSlotsForm<FishTankItemConf>
{
    public int itemId { get; private set; } = Empty;

    public FishTankItemConf fishTankInfo => Record;

    protected override string About => "Click the jewel to choose the colour of the fish; a right click empties the slot.";

    public override void SetInfo(N_ItemConfig config, int col, int row)
    {
        base.SetInfo(config, col, row);
        itemId = GetIdByColor(Record.fishColor);
    }

    public void ListItemBtnClick(int index) => OpenPicker(selectWinType.fishTank, index);

    public void SetListItemId(int id)
    {
        SetBatteryColor(itemId = id);
        Redraw();
    }

    public void delListItem() => SetListItemId(Empty);

    public void SetBatteryColor(int id) => Record.fishColor = GetColorById(id);

    protected override FishTankItemConf NewRecord() => new() { fishColor = GameEnum.jewelColor.blue };

    protected override void OnPicked(selectWinType purpose, int index, int id)
    {
        if (purpose == selectWinType.fishTank)
            SetListItemId(id);
    }

    protected override void DrawFields(IDebugGui gui)
    {
        gui.Label("Colour", GuiTone.Quiet);
        gui.Beside(DetailViewCtrl.LabelWidth);
        DrawSlots(gui, "Fish", [itemId], 1, ListItemBtnClick, _ => delListItem());
        gui.Beside();
        gui.Label(NameOf(itemId), GuiTone.Quiet);
    }
}
