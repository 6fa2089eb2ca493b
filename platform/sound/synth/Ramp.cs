namespace Zintaro.Platform;

/// <summary>A value that may move while a note sounds, as in 300>2000.</summary>
readonly record struct Ramp(double From, double To)
{
    public static Ramp Parse(string text)
    {
        var ends = text.Split('>');
        return new Ramp(Settings.Number(ends[0]), Settings.Number(ends[^1]));
    }

    /// <summary>The value at a sample: fast at first, seven eighths of the way after the given seconds.</summary>
    public double At(int sample, double seconds) => To + (From - To) * Exact.Power(-3 * sample / (seconds * Synth.Rate));
}
