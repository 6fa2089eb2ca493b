namespace Zintaro.Platform;

/// <summary>The place in a step at which a routine goes on.</summary>
public enum WaitKind : byte
{
    Frame,
    FixedStep,
    EndOfFrame,

    /// <summary>No place: another routine wakes it when it ends.</summary>
    Routine,
}
