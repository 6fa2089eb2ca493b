namespace Zintaro.Platform;

/// <summary>What a routine waits for when it yields.</summary>
public readonly struct Wait
{
    internal readonly WaitKind Kind;
    internal readonly double Length;
    internal readonly object? For;

    Wait(WaitKind kind, double length = 0, object? other = null)
    {
        Kind = kind;
        Length = length;
        For = other;
    }

    /// <summary>The next step.</summary>
    public static Wait Frame => default;

    /// <summary>The fixed-step callbacks of the next step.</summary>
    public static Wait FixedStep => new(WaitKind.FixedStep);

    /// <summary>The end of this step.</summary>
    public static Wait EndOfFrame => new(WaitKind.EndOfFrame);

    /// <summary>Game time; zero or less is the next step.</summary>
    public static Wait Seconds(double seconds) => new(WaitKind.Frame, seconds);

    /// <summary>The first step in which <paramref name="condition"/> holds; it is asked at once and then every step.</summary>
    public static Wait Until(Func<bool> condition) => new(WaitKind.Frame, 0, condition);

    public static Wait While(Func<bool> condition) => new(WaitKind.Frame, 0, (Func<bool>)(() => !condition()));

    /// <summary>The end of <paramref name="steps"/>, which run as a part of this routine and end with it.</summary>
    public static Wait Run(IEnumerator<Wait> steps) => new(WaitKind.Frame, 0, steps);

    /// <summary>The end of a change, however it ends.</summary>
    public static Wait End(Tween tween) => new(WaitKind.Frame, 0, (Func<bool>)(() => tween.IsDone));

    /// <summary>The end of a routine that runs on its own.</summary>
    public static Wait End(Routine other) => new(WaitKind.Routine, 0, other);
}
