using Zintaro.Platform;
using Zintaro.Window;

namespace Zintaro.Desktop;

/// <summary>What a <see cref="GameRun"/> shows in place of the game.</summary>
sealed record ToolInWindow(WindowOptions Window, Action<World> Begin);
