namespace Zintaro.Window;

/// <summary>Decides how many steps each frame makes, so that the game runs at 60 steps a second on every monitor.</summary>
/// <remarks>
/// On a monitor of 58 to 62 Hz a frame is a step: its clock and ours differ a little, and a step left out or doubled now
/// and then would be seen as a jerk. On others the steps follow the time, and what moves is drawn between the last two.
/// </remarks>
public sealed class FramePace
{
    const double StepTime = 1 / 60.0;
    const double ShortestFrame = 1 / 62.0;
    const double LongestFrame = 1 / 58.0;

    /// <summary>After a longer gap than this the game goes on where it stood, instead of hurrying after the clock.</summary>
    const double LongestGap = 0.1;

    readonly double[] _recent = new double[31];
    readonly double[] _sorted = new double[31];
    int _frames;
    double _due;

    public FramePace() => Array.Fill(_recent, StepTime);

    /// <summary>Whether each frame shows exactly one step.</summary>
    public bool IsLocked { get; private set; } = true;

    /// <summary>How far the time is between the step before the last one (0) and the last (1).</summary>
    public float Between => IsLocked ? 1 : (float)(_due / StepTime);

    /// <summary>The steps to make in a frame that begins <paramref name="elapsed"/> seconds after the one before.</summary>
    public int Steps(double elapsed)
    {
        _recent[_frames++ % _recent.Length] = elapsed;
        _recent.CopyTo(_sorted, 0);
        Array.Sort(_sorted);
        IsLocked = _sorted[_sorted.Length / 2] is >= ShortestFrame and <= LongestFrame;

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
}
