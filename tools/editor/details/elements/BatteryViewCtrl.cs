namespace ZintaroTools;

/// <summary>The colours of the eight batteries of a big windmill.</summary>
public sealed class BatteryViewCtrl : ColorSlotsForm<BatteryItemConf>
{
    const int Slots = 8, SlotsInRow = 4;

    public List<int> itemIdList { get; private set; } = [.. Enumerable.Repeat(Empty, Slots)];

    public BatteryItemConf batteryConfig => Record;

    protected override string About => "Each battery takes its own colour. Click one to choose it; a right click empties the slot.";

    public override void SetInfo(N_ItemConfig config, int col, int row)
    {
        base.SetInfo(config, col, row);
        itemIdList = GetItemIdList(Record);
    }

    public List<int> GetItemIdList(BatteryItemConf record) =>
        [.. Enumerable.Range(0, Slots).Select(slot => GetIdByColor(record.ColorOf(slot)))];

    public void ListItemBtnClick(int index) => OpenPicker(selectWinType.batteryItem, index);

    public void SetListItemId(int index, int id)
    {
        if (index is < 0 or >= Slots)
            return;
        itemIdList[index] = id;
        SetBatteryColor(index, id);
        Redraw();
    }

    public void delListItem(int index) => SetListItemId(index, Empty);

    public void SetBatteryColor(int index, int id) => Record.SetColor(index, GetColorById(id));

    protected override void OnPicked(selectWinType purpose, int index, int id)
    {
        if (purpose == selectWinType.batteryItem)
            SetListItemId(index, id);
    }

    protected override void DrawFields(IDebugGui gui) => DrawSlots(gui, "Battery", itemIdList, SlotsInRow, ListItemBtnClick, delListItem);
}
