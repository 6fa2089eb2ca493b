namespace ZintaroTools;

/// <summary>What a ghost wall wants before it lifts.</summary>
public sealed class GhostWallView : ElementForm<GhostWallItemConf>
{
    const float SlotSize = 48;

    public FormField<GhostWallItemConf> numInput { get; } =
        new("Number", "How many must be collected", wall => wall.collectNum, (wall, value) => wall.collectNum = value)
        { Fallback = 0, Meaning = _ => "to collect" };

    public int collectItemId { get; private set; } = Empty;

    /// <summary>The picture of what is collected.</summary>
    public Sprite? selBtn { get; private set; }

    public GhostWallItemConf? ghostWallItemConf => IsAttached ? Record : null;

    protected override string[] eventList => [EventNames.SELECT_ITEM_IN_SELWIN];

    /// <summary>The record also tells the wall's size, which only painting knows.</summary>
    protected override Attach Attaches => Attach.Never;

    protected override FormField<GhostWallItemConf>[] Fields => [numInput];

    protected override string About =>
        IsAttached ? "The wall lifts when the player has collected that many." : "This wall has lost its settings. Paint it anew.";

    public override void SetInfo(N_ItemConfig config, int col, int row)
    {
        base.SetInfo(config, col, row);
        UpdateBtnByItemId(collectItemId = Record.collectItemId);
    }

    public void SelBtnOnClick() => OpenPicker(selectWinType.ghostWallCollectItem, 0);

    public void OnNumInputValueChanged(string text) => Type(numInput, text);

    public void UpdateBtnByItemId(int id) => selBtn = EditorIcons.Of(id);

    public override void ChangeExValue()
    {
        Record.collectItemId = collectItemId;
        base.ChangeExValue();
    }

    protected override GhostWallItemConf NewRecord() => new() { collectItemId = Empty, collectNum = 0 };

    protected override void OnPicked(selectWinType purpose, int index, int id)
    {
        if (purpose != selectWinType.ghostWallCollectItem)
            return;
        UpdateBtnByItemId(collectItemId = id);
        ChangeExValue();
    }

    protected override void DrawFields(IDebugGui gui)
    {
        gui.Label("Wants", GuiTone.Quiet);
        gui.Beside(DetailViewCtrl.LabelWidth);
        if (gui.PictureButton("Wanted", selBtn, SlotSize) == GuiClick.Left)
            SelBtnOnClick();
        gui.Tip("Choose what must be collected");
        gui.Beside();
        gui.Wrapped(NameOf(collectItemId), GuiTone.Quiet);
        numInput.Draw(gui, OnNumInputValueChanged);
    }
}
