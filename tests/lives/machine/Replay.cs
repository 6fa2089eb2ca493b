using Zintaro.Window;

namespace Zintaro.Lives;

/// <summary>Shows a life in a window, from some seconds after one of its starts on. What comes before runs unseen.</summary>
public sealed class Replay(int firstStart, double afterSeconds)
{
    WorldWindow? _window;
    int _starts;

    internal void Open(World world)
    {
        if (++_starts < firstStart)
            return;
        var size = ((int)world.Drawing.Screen.X, (int)world.Drawing.Screen.Y);
        _window = new WorldWindow(world, new WindowOptions { Size = size, RunsInBackground = true, DrawsEachStep = true, AnyShape = true });
    }

    /// <summary>Lets the window take the next step; false while nothing is shown.</summary>
    internal bool Step(World world)
    {
        var (steps, screen) = (world.Clock.Steps, world.Drawing.Screen);
        if (_window is null || (_starts == firstStart && world.Clock.UnscaledNow < afterSeconds))
            return false;
        while (world.Clock.Steps == steps && !world.IsOver)
        {
            _window.ShowNextFrame();
            // The life goes by its own size, whatever the system makes of the window.
            world.Drawing.Screen = screen;
        }

        // Without a step it was not the game that ended itself: the window was closed.
        if (world.Clock.Steps == steps)
            Environment.Exit(0);
        return true;
    }

    internal void Close()
    {
        _window?.Dispose();
        _window = null;
    }
}
