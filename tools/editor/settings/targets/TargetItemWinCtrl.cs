namespace ZintaroTools;

/// <summary>Offers the kinds of targets.</summary>
public sealed class TargetItemWinCtrl : EditorDialog
{
    static readonly string[] eventList = [EventNames.EVENT_LEVELTOOL_TARGETICONONCLICK];

    public List<TargetIconControl> content { get; } = [];

    public AllTarget.ToolTargetInfo? selTargetInfo { get; private set; }

    public Sprite? selectedImage => selTargetInfo?.pic;

    public string targetDescription => selTargetInfo?.description ?? "";

    protected override bool IsModal => false;

    protected override string Title => "Kinds of targets";

    public void CreateAllItems()
    {
        foreach (var info in AllTarget.Instance?.targetInfos ?? [])
            content.Add(Object.Add<TargetIconControl>(icon => icon.info = info));
    }

    public void OnOK()
    {
        if (selTargetInfo is not null)
            EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_ADDTARGET, selTargetInfo);
        Close();
    }

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(eventList, EventProcess);

    protected override void OnStart() => CreateAllItems();

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(eventList, EventProcess);

    protected override void Draw(IDebugGui gui)
    {
        foreach (var icon in content)
        {
            if (icon != content[0])
                gui.BesideIfRoom(TargetIconControl.Size);
            icon.Draw(gui);
        }

        gui.Rule();
        gui.Picture(selectedImage, IDebugGui.LineHeight);
        gui.Beside();
        gui.Label(targetDescription);
        if (Confirms(gui))
            OnOK();
    }

    void EventProcess(string cmd, object? p) => selTargetInfo = p as AllTarget.ToolTargetInfo;
}
