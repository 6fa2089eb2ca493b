namespace Zintaro.Window;

/// <summary>Decides how many steps each frame makes, so that the game runs at 60 steps a second on every monitor.</summary>
/// <remarks>
/// On a monitor of 58 to 62 Hz a frame is a step: its clock and ours differ a little, and a step left out or doubled now
/// and then would be seen as a jerk. On others the steps follow the time, and what moves is drawn between the last two.
/// </remarks>
public sealed class FramePace
{
    const double StepTime = 1 / 60.0;

    /// <summary>How far from 60 Hz a monitor may be, and how much farther it must seem to be before it counts as another kind.</summary>
    const double Tolerance = 2, Doubt = 1;

    /// <summary>After a longer gap than this the game goes on where it stood, instead of hurrying after the clock.</summary>
    const double LongestGap = 0.1;

    readonly double[] _recent = new double[60];
    readonly double[] _sorted = new double[60];
    int _frames;
    double _due, _framesDue;

    public FramePace() => Array.Fill(_recent, StepTime);

    /// <summary>Whether each frame shows exactly one step.</summary>
    public bool IsLocked { get; private set; } = true;

    /// <summary>How far the time is between the step before the last one (0) and the last (1).</summary>
    public float Between => IsLocked ? 1 : (float)(_due / StepTime);

    /// <summary>Whether a frame is drawn under a <paramref name="limit"/> of frames a second; 0 is none.</summary>
    /// <remarks>What is left over counts for the next frame, or 45 on a monitor of 60 Hz would be 30.</remarks>
    public bool Draws(double elapsed, int limit)
    {
        _framesDue = limit > 0 ? Math.Min(_framesDue + elapsed * limit, 2) : 1;
        if (_framesDue < 0.5)
            return false;
        _framesDue--;
        return true;
    }

    /// <summary>The steps to make in a frame that begins <paramref name="elapsed"/> seconds after the one before.</summary>
    public int Steps(double elapsed)
    {
        _recent[_frames++ % _recent.Length] = elapsed;
        IsLocked = Math.Abs(1 / UsualFrame() - 60) <= (IsLocked ? Tolerance + Doubt : Tolerance);

        elapsed = Math.Min(elapsed, LongestGap);
        if (IsLocked)
        {
            _due = 0;
            return Math.Max(1, (int)Math.Round(elapsed / StepTime));
        }

        _due += elapsed;
        var steps = (int)(_due / StepTime);
        _due -= steps * StepTime;
        return steps;
    }

    /// <summary>The mean length of the last frames, without the shortest and the longest: a frame that came late says nothing about the monitor.</summary>
    double UsualFrame()
    {
        var left = _recent.Length / 6;
        _recent.CopyTo(_sorted, 0);
        Array.Sort(_sorted);
        var sum = 0.0;
        for (var i = left; i < _sorted.Length - left; i++)
            sum += _sorted[i];
        return sum / (_sorted.Length - 2 * left);
    }
}
