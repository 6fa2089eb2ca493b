/// <summary>Hands a click on its frame on, with the pointer that made it. Unlike a button it does not give way.</summary>
public sealed class UserDefineClick : Touchable
{
    public event ClickEvent? leftClick, rightClick, middleClick;

    /// <summary>For its owner: the entry that it stands for.</summary>
    public int id { get; set; } = -1;

    /// <summary>Whether a pointer that was dragged before it let go makes no click.</summary>
    public bool IgnoresDrags { get; set; }

    protected override bool CanBePulled => IgnoresDrags;

    public void OnPointerClick(Pointer pointer) =>
        (pointer.Button switch { 0 => leftClick, 1 => rightClick, 2 => middleClick, _ => null })?.Invoke(pointer);

    protected override void OnClicked() => OnPointerClick(World.Input.Pointer);
}
