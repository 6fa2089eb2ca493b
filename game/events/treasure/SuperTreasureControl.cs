using static VoZurovaRevevo.Core.EventNames;

/// <summary>The window of the treasure: the next card of the chain, and the two locked ones after it.</summary>
public sealed partial class SuperTreasureControl : Component
{
    public const string Window = "superTreasureDlg";

    const int Cards = 3;

    static readonly string[] _eventList =
    [
        EVENT_REMVOE_SUPER_TREASURE_ITEM, EVENT_REMVOE_SUPER_TREASURE_FADEOUT, EVENT_REMVOE_SUPER_TREASURE_GOT, EVENT_BUY_SUPERTREASURE,
        EVENT_SUPER_TREASURE_SHOW_AWARDEFFECT, EVENT_SHOW_GIFT_PACK_ITEMS, EVENT_SET_SUPERTREASUREITEM_IS_MOVEING,
        EVENT_CLOSE_GIFT_PACK_ITEMS,
    ];

    readonly List<SuperTreasureItemControl> _itemCtrlList = [];
    int _lastTreasureId;
    CountdownText _countdown = null!;

    /// <summary>Lies over the cards, for flying awards and the tip.</summary>
    SceneObject _front = null!;

    public SceneObject itemRoot => layoutGroup.Object;
    public Column layoutGroup { get; private set; } = null!;
    public SceneObject emptyTip { get; private set; } = null!;
    public Label TimeText => _countdown.Label;
    public UIEventHandler clickHandler { get; private set; } = null!;

    /// <summary>Runs when the window is destroyed.</summary>
    public Action? closeCallback { get; set; }

    /// <summary>From the top down.</summary>
    public IReadOnlyList<SuperTreasureItemControl> Items => _itemCtrlList;

    static SuperTreasureConfMan Table => ConfigManager.Instance.superTreasureConfMan;

    public void Init()
    {
        foreach (var (i, info) in GetSuperTreasureInfoList().Index())
            AddCard(i, info).Object.Active = false;
        StartRoutine(PlayItemsMoveInAni());
        CheckEmepty();
    }

    public List<SuperTreasureInfo> GetSuperTreasureInfoList()
    {
        var shown = new List<SuperTreasureInfo>();
        var first = ActivityData.Instance.superTreasureData.curId;
        for (var id = first; shown.Count < Cards && Table.GetNextVisiableInfo(id) is { } info; id = info.id + 1)
            shown.Add(info);
        return shown;
    }

    public SuperTreasureItemControl CreateItem(SuperTreasureInfo info)
    {
        _lastTreasureId = info.id;
        return SceneObject.From(World.Templates.Find(SuperTreasureItemControl.Key), itemRoot)!.Get<SuperTreasureItemControl>()!;
    }

    public IEnumerator<Wait> PlayItemsMoveInAni()
    {
        const float whileWindowOpens = 0.2f;
        yield return Wait.Seconds(whileWindowOpens);
        foreach (var (i, card) in _itemCtrlList.Index())
        {
            card.Object.Active = true;
            card.ani.Play($"Shop3ItemMoveIn{i + 1}");
        }
    }

    /// <summary>The next card grows at the foot while the claimed one shrinks.</summary>
    public void AddNewItem()
    {
        if (Table.GetNextVisiableInfo(_lastTreasureId + 1) is { } info)
            AddCard(Cards - 1, info).Resize(from: 0, to: 1);
    }

    public void RemoveSuperTreasureItem(int id)
    {
        if (CardOf(id) is { } card)
        {
            _itemCtrlList.Remove(card);
            card.Object.Destroy();
            if (card.config.type == SuperTreasureType.ad)
                RequestAD();
        }

        CheckEmepty();
    }

    public void ChangeSuperTreaasureItemIndex()
    {
        for (var i = 1; i < _itemCtrlList.Count; i++)
            _itemCtrlList[i].ChangeIndex(i, i - 1);
    }

    public void BuyComplete(int id) => CardOf(id)?.GetAward();

    public void CheckEmepty()
    {
        emptyTip.Active = _itemCtrlList.Count == 0;
        if (emptyTip.Active)
            EventSystem.Instance.PushEvent(EVENT_UPDATE_ACTIVITY_ICON, switchType.superTreasure);
    }

    /// <summary>The clock is shown only while there is an end to count to.</summary>
    public void UpdateLastTime()
    {
        var left = ActivityData.Instance.switchRuntimeMan.GetActivityCloseTime(switchType.superTreasure);
        var pill = TimeText.Object.Parent!;
        pill.Active = left > 0;
        _countdown.Until(Clock.Local.AddSeconds(left)).AtZero(() => pill.Active = false);
    }

    public void RequestAD()
    {
        if (MyAdRotator.current is { } ads && !ads.IsVideoLoaded())
            ads.RequestVideo();
    }

    public void EventProcess(string cmd, object? p)
    {
        switch (cmd)
        {
            case EVENT_REMVOE_SUPER_TREASURE_ITEM when p is int id:
                RemoveSuperTreasureItem(id);
                break;
            case EVENT_REMVOE_SUPER_TREASURE_FADEOUT:
                AddNewItem();
                break;
            case EVENT_REMVOE_SUPER_TREASURE_GOT:
                ChangeSuperTreaasureItemIndex();
                break;
            case EVENT_BUY_SUPERTREASURE when p is int id:
                BuyComplete(id);
                break;
            case EVENT_SUPER_TREASURE_SHOW_AWARDEFFECT when p is IReadOnlyList<ItemControl> cells:
                StartRoutine(ShowGetAwardEffect(cells));
                break;
            case EVENT_SHOW_GIFT_PACK_ITEMS when p is ItemControl cell:
                OpenGfitPackTips(cell);
                break;
            case EVENT_SET_SUPERTREASUREITEM_IS_MOVEING when p is bool isMoving:
                _itemCtrlList.ForEach(card => card.CanBeGet = !isMoving);
                break;
            case EVENT_CLOSE_GIFT_PACK_ITEMS:
                CloseGiftPackTips();
                break;
        }
    }

    public void RegistEventHandler() => EventSystem.Instance.RegisterEventHandle(_eventList, EventProcess);

    public void UnRegistEventHandle() => EventSystem.Instance.UnRegistEventHandle(_eventList, EventProcess);

    protected override void OnWake()
    {
        clickHandler.handlerOnPointerUp = OnClickHandler;
        UpdateLastTime();
        RegistEventHandler();
        RequestAD();
        Init();
    }

    protected override void OnDestroyed()
    {
        UnRegistEventHandle();
        closeCallback?.Invoke();
    }

    SuperTreasureItemControl? CardOf(int id) => _itemCtrlList.Find(card => card.config.id == id);

    SuperTreasureItemControl AddCard(int index, SuperTreasureInfo info)
    {
        var card = CreateItem(info);
        card.Init(index, info);
        _itemCtrlList.Add(card);
        return card;
    }

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var (window, treasure) = (new WindowLayout(made), new SuperTreasureControl());
        window.Spacing(gap: 14, above: 150, below: 62);
        window.Title("IDS_EVENT_TREASURE");
        var head = window.Head("header_super_treasure");
        StarBurst.Glint(head.Object, 70, new Vector2(-70, 40));
        StarBurst.Glint(head.Object, 50, new Vector2(318, 10));
        treasure._countdown = head.At(Anchor.TopLeft, new Vector2(26, -22)).Timer(TimeForm.Days, width: 260);

        var room = new SceneObject("room", made).Add<Frame>();
        room.Size = new Vector2(window.Width, Cards * SuperTreasureItemControl.Height);
        treasure.layoutGroup = new SceneObject("cards", room.Object).Add<Frame>().Fill().Object
            .Add<Column>(column =>
            {
                column.Gap = 0;
                column.Hugs = false;
                column.Align = Anchor.Top;
            });
        var empty = new Layout(room.Object, window.Width).Stage(room.Size.Y - 20);
        empty.Object.Get<Column>()!.Gap = 36;
        StarBurst.Glint(empty.Picture("treasure_map").Object, 90, new Vector2(160, 74));
        empty.Text("IDS_TREASURE_EMPTY", 56, Letterings.OnPicture);
        treasure.emptyTip = empty.Object;

        treasure._front = new SceneObject("front", made).Add<Frame>().Fill().Object;
        treasure.clickHandler = made.Add<UIEventHandler>();
        window.CloseButton();
        made.Add(treasure);
    }
}
