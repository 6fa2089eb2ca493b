namespace Zintaro.Platform;

/// <summary>What the program answers when it ends. Scripts rely on the numbers.</summary>
public enum ExitCode
{
    Done = 0,

    /// <summary>A check found faults, or the program met one of its own.</summary>
    Failed = 1,

    WrongArgument = 2,
    DamagedContent = 3,
    AlreadyRunning = 4,
    UnreadableSave = 5,
    NoDisplay = 6,
    NoOpenGL = 7,

    /// <summary>Ctrl+C has ended a tool; the number is the one that shells use.</summary>
    Interrupted = 130,
}
