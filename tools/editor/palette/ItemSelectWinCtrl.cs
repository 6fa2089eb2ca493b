namespace ZintaroTools;

/// <summary>Offers the elements that a panel asks for.</summary>
public sealed class ItemSelectWinCtrl : EditorDialog
{
    public void SetInfo(selectWinType type, int value)
    {
    }

    public override void Close() => EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_CLOSEITEMSELWIN);

    protected override string Title => "Choose an element";

    protected override void Draw(IDebugGui gui) => CloseButton(gui);
}
