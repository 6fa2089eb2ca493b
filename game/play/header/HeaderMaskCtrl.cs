/// <summary>Tells the header of a click on the booster mask that was not meant for a piece.</summary>
public sealed class HeaderMaskCtrl : Component
{
    public UserDefineClick maskClick { get; set; } = null!;

    public void OnLeftClick(Pointer pointer)
    {
        if (GameManager.current?.selectedJewel is null)
            EventSystem.Instance.PushEvent(EventNames.BOOSTER_MASK_BECLICK, pointer.Position);
    }

    protected override void OnWake() => maskClick.leftClick += OnLeftClick;
}
