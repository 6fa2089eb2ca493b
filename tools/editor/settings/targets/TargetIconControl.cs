namespace ZintaroTools;

/// <summary>One kind of target in <see cref="TargetItemWinCtrl"/>.</summary>
public sealed class TargetIconControl : Component
{
    internal const float Size = 44;

    static readonly string[] eventList = [EventNames.EVENT_LEVELTOOL_TARGETICONONCLICK];

    public AllTarget.ToolTargetInfo info { get; set; } = null!;

    public bool selected { get; private set; }

    public void OnSel() => EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_TARGETICONONCLICK, info);

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(eventList, EventProcess);

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(eventList, EventProcess);

    internal void Draw(IDebugGui gui)
    {
        if (gui.PictureButton($"{info.description}##{info.targetType}", info.pic, Size, selected) == GuiClick.Left)
            OnSel();
        gui.Tip(info.description);
    }

    void EventProcess(string cmd, object? p) => selected = p is AllTarget.ToolTargetInfo clicked && clicked.targetType == info.targetType;
}
