namespace Zintaro.Platform;

/// <summary>The regular calls that a component can take part in.</summary>
[Flags]
enum Operations : byte
{
    None = 0,
    Step = 1,
    FixedStep = 2,
    LateStep = 4,
    SceneLoaded = 8,
    Paused = 16,
    Quit = 32,
    Gui = 64,
}
