/// <summary>Belongs to a state in which the balloons of the snail's icon change, and marks the change as shown.</summary>
/// <param name="resetTo3">For the fall, after which the snail has three balloons again.</param>
public sealed class SnailBtnBalloonStateMachine(bool resetTo3)
{
    public const string ChangeKey = "ballon_change";

    public void Watch(StatePlayer animator, string state) => animator.Entered += entered =>
    {
        if (entered != state)
            return;
        animator.SetInteger(ChangeKey, 0);
        if (resetTo3)
            EventSystem.Instance.PushEvent(EventNames.EVENT_SNAILRACING_MAINSCENE_BTN_TO_3);
    };
}
