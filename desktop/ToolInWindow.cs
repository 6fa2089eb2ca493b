using Zintaro.Window;

namespace Zintaro.Desktop;

/// <summary>What a <see cref="GameRun"/> shows in place of the game.</summary>
sealed record ToolInWindow(WindowOptions Window, Action<World> Begin)
{
    /// <summary>Where the tool keeps its own data; without one, nothing outlives it.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Called before the world reads any setting.</summary>
    public Action<World>? Prepare { get; init; }
}
