namespace VoZurovaRevevo.Triple;

/// <content>Falls faster with each cell, and lands exactly in every one.</content>
public partial class Qv_Jewel
{
    double _fallTime;

    /// <summary>The seconds for which the piece has been falling.</summary>
    public float FallTime => (float)_fallTime;

    /// <summary>Whether the piece speeds up less because others fall below it.</summary>
    bool _speedsUpLess;

    void FallByCells()
    {
        if (Turn.Holds(Holding.Pieces) || beingAttackByWindmill)
            return;

        // A piece at rest may be beside its cell while an effect moves it; that is no fall.
        if (IsLanded || IsAtItsCell)
        {
            if (LeaveBoard())
                return;
            var next = GetNextFallPositionGravity();
            if (next == Here)
            {
                if (!IsLanded)
                    Bounce();
                return;
            }

            var wasLanded = IsLanded;
            MoveOn(next);
            gravity += Motion.gravity_add * (_speedsUpLess ? Motion.gravity_decay : 1);
            if (wasLanded)
            {
                EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_DECAY_UPDATE, this);
                velocity = 0;
            }
        }

        _fallTime += Clock.Step;
        velocity = velocity_initial + (float)_fallTime * gravity;
        var way = Math.Abs(velocity) * Clock.Step;
        Position = new Vector3(Approach(Position.X, column, way), Approach(Position.Y, row, way), Position.Z);
        moving = !IsAtItsCell;

        static float Approach(float from, int to, float way) => Math.Clamp(to, from - way, from + way);
    }
}
