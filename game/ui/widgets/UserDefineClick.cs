/// <summary>Hands a click on its frame on, with the pointer that made it. Unlike a button it does not give way.</summary>
public sealed class UserDefineClick : Touchable
{
    public event Action<Pointer>? leftClick;

    /// <summary>Whether a pointer that was dragged before it let go makes no click.</summary>
    public bool IgnoresDrags { get; set; }

    protected override bool CanBePulled => IgnoresDrags;

    protected override void OnClicked() => leftClick?.Invoke(World.Input.Pointer);
}
