using static VoZurovaRevevo.Core.EventNames;

namespace ZintaroTools;

/// <summary>Makes a brush of several elements.</summary>
public sealed class CreateUserdefineCtrl : EditorDialog
{
    public List<SelCellItemInfoCtrl> selCellItems { get; } = [];

    protected override string Title => "New brush";

    /// <summary>Makes a row for each id that the catalogue knows.</summary>
    public void CreateGridItems(List<int> itemIDs) => selCellItems.AddRange(itemIDs.Select(N_ItemConfigs.Instance.GetItemConfig)
        .OfType<N_ItemConfig>().Select(element => SelCellItemInfoCtrl.Of(SelCellInfoType.game, new Tool_Item(element))));

    public List<int> GetItemIdList() => selCellItems.ConvertAll(row => row.item.config.id);

    public void DelItem(SelCellItemInfoCtrl row) => selCellItems.Remove(row);

    public void Clear() => selCellItems.Clear();

    public void OnSaveToUserDefineBtn()
    {
        EventSystem.Instance.PushEvent(EVENT_TOOL_ADDUSERDEFINE, new UserDefineCell(GetItemIdList()));
        OnClose();
    }

    public void OnClose() => Close();

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(EVENT_LEVELTOOL_DELITEM, EventProcess);

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(EVENT_LEVELTOOL_DELITEM, EventProcess);

    protected override void Draw(IDebugGui gui)
    {
        selCellItems.ForEach(row => row.Draw(gui));
        if (Confirms(gui, "Save"))
            OnSaveToUserDefineBtn();
    }

    void EventProcess(string cmd, object? p)
    {
        if (p is SelCellItemInfoCtrl row)
            DelItem(row);
    }
}
