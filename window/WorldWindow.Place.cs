using Microsoft.Xna.Framework;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <content>The player's window opens where it was closed, and covers the monitor at F11 or Alt+Enter.</content>
public sealed partial class WorldWindow
{
    const string PlaceFile = "window.txt";

    /// <summary>While it is maximised a window has its new size for some frames before the system says why.</summary>
    const int FramesToSettle = 30;

    /// <summary>Where the window stood last while it did not cover the monitor; null until it has settled.</summary>
    WindowPlace? _place;

    /// <summary>As in the last frame. <see cref="_settled"/> counts the frames in which they were the same.</summary>
    Rectangle _bounds;
    int _settled;
    bool _switchesFullScreen;

    /// <summary>Whether a window that has the full screen was maximised before: the system forgets it.</summary>
    bool _wasMaximized;

    /// <summary>The bounds with which the window would stand here again. X11 counts those of a window that is not yet shown from its frame, not from its content.</summary>
    Rectangle Bounds
    {
        get
        {
            var bounds = Window.ClientBounds;
            var (left, top) = OperatingSystem.IsLinux() ? Sdl.Borders(Window.Handle) : default;
            return new Rectangle(bounds.X - left, bounds.Y - top, bounds.Width, bounds.Height);
        }
    }

    string PathOfPlace => Path.Combine(_world.Files.DataFolder, PlaceFile);

    WindowPlace? ReadPlace()
    {
        try
        {
            return _options.KeepsPlace && WindowPlace.Read(Files.ReadText(PathOfPlace)) is { } place && place.IsOn(Sdl.Monitors()) ? place : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            _world.Log.Info($"The window's place can't be read: {e.Message}");
            return null;
        }
    }

    void TakePlace()
    {
        if (_place is not { } place)
            return;
        Window.Position = place.Bounds.Location;
        if (place.IsMaximized)
            Sdl.Maximize(Window.Handle);
        if (place.IsFullScreen)
            Sdl.SetFullScreen(Window.Handle, true);
        _wasMaximized = place.IsMaximized;
    }

    void SwitchFullScreen(SdlWindowState state)
    {
        var leaves = state.HasFlag(SdlWindowState.FullScreen);
        // A monitor may have become smaller since. On some systems only the window hears of that, on others only the library.
        var monitor = Rectangle.Intersect(Sdl.MonitorOf(Window.Handle), Bounds);
        Sdl.SetFullScreen(Window.Handle, !leaves);
        if (!leaves)
        {
            _wasMaximized = state.HasFlag(SdlWindowState.Maximized);
            return;
        }

        if (_place?.IsOn([monitor]) == false)
        {
            var (width, height) = Comfortable(monitor.Width, monitor.Height);
            Sdl.SetSize(Window.Handle, width, height);
            Window.Position = monitor.Center - new Point(width / 2, height / 2);
        }

        if (_wasMaximized)
            Sdl.Maximize(Window.Handle);
    }

    /// <summary>Notes where the window is while it is neither maximised nor anything else that passes.</summary>
    void FollowPlace()
    {
        if (!_options.KeepsPlace)
            return;
        var state = Sdl.StateOf(Window.Handle);
        if (_switchesFullScreen)
            SwitchFullScreen(state);
        _switchesFullScreen = false;

        var bounds = Bounds;
        _settled = state == 0 && bounds == _bounds ? _settled + 1 : 0;
        _bounds = bounds;
        if (_settled == FramesToSettle)
            _place = new WindowPlace(_bounds);
    }

    void KeepPlace()
    {
        if (!_options.KeepsPlace || !_world.Files.Lasting)
            return;
        var state = Sdl.StateOf(Window.Handle);
        var place = state == 0 || _place is null ? new WindowPlace(Bounds) : _place.Value;
        var isFullScreen = state.HasFlag(SdlWindowState.FullScreen);
        place = place with { IsMaximized = isFullScreen ? _wasMaximized : state.HasFlag(SdlWindowState.Maximized), IsFullScreen = isFullScreen };
        try
        {
            Files.WriteWhole(PathOfPlace, $"{place}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            _world.Log.Info($"The window's place can't be kept: {e.Message}");
        }
    }
}
