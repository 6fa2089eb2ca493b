/// <summary>Belongs to a state of the snail in which its balloons change.</summary>
/// <param name="countAfterAppear">The balloons that it has afterwards.</param>
/// <param name="speed">1 if it moves up afterwards, -1 if down; 0 leaves its speed as it is.</param>
/// <param name="isDrop">Whether the state ends a drop, so that nothing follows it.</param>
public sealed class SnailBalloonStateMachine(int countAfterAppear = 1, int speed = 0, bool isDrop = false)
{
    public void Watch(StatePlayer animator, string state)
    {
        animator.Entered += entered =>
        {
            if (entered != state)
                return;
            animator.SetInteger(SnailControl._BALLOON_CHANGE_KEY, 0);
            animator.SetInteger(SnailControl._BALLOON_COUNT_KEY, countAfterAppear);
            if (speed != 0)
                animator.SetInteger(SnailControl._MOVE_SPPED_KEY, speed);
        };
        animator.Exited += left =>
        {
            if (left == state && !isDrop)
                EventSystem.Instance.PushEvent(EventNames.EVENT_BALLOON_CHANGE_COMPLETE);
        };
    }
}
