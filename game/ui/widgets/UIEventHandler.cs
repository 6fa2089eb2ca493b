/// <summary>Hands the pointer's movements on its object to whoever wants to know.</summary>
public sealed class UIEventHandler : Touchable
{
    public delegate void EventHandlerCallBack(SceneObject? touched);

    public EventHandlerCallBack? handlerOnDrag { get; set; }

    /// <summary>Receives what lies under the pointer when it is let go.</summary>
    public EventHandlerCallBack? handlerOnPointerUp { get; set; }

    protected override bool CanBePulled => true;

    protected override void OnPulled() => handlerOnDrag?.Invoke(null);

    protected override void OnReleased() => handlerOnPointerUp?.Invoke(World.Widgets.Over?.Object);
}
