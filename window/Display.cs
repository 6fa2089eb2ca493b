using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>The system's display, before and after there is a window on it.</summary>
public static class Display
{
    public static readonly Refusal Missing = new(ExitCode.NoDisplay, "Zintaro needs a display, and there is none.");

    public static readonly Refusal LacksOpenGL =
        new(ExitCode.NoOpenGL, "Zintaro needs OpenGL, which this computer's graphics driver does not offer.");

    /// <summary>Why no window can be shown; null when one can.</summary>
    public static Refusal? Check()
    {
        CountInPixels();

        // SDL would try Wayland all the same, whose library complains on the console.
        if (OperatingSystem.IsLinux() && IsUnset("DISPLAY") && IsUnset("WAYLAND_DISPLAY") && IsUnset("SDL_VIDEODRIVER"))
            return Missing;

        // Without a display SDL starts all the same, with a driver that shows nothing.
        if (Sdl.StartVideo() is null or "offscreen" or "dummy" or "evdev")
            return Missing;
        return Sdl.LoadOpenGL(path: 0) == 0 ? null : LacksOpenGL;

        static bool IsUnset(string variable) => string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));
    }

    /// <summary>Shows a message box of the system and waits for its answer. English only: X11 garbles other scripts.</summary>
    public static void Tell(string title, string sentence)
    {
        const uint error = 0x10;
        const int columns = 80;

        // Under X11 the box breaks no line, and would grow wider than the screen.
        var lines = new List<string>();
        foreach (var word in sentence.Split(' '))
        {
            if (lines is [.., var last] && last.Length + word.Length < columns)
                lines[^1] = $"{last} {word}";
            else
                lines.Add(word);
        }

        Sdl.ShowMessageBox(error, title, string.Join('\n', lines), window: 0);
    }

    /// <summary>Has sizes mean pixels on every monitor, so that nothing is drawn small and then blown up. It counts only before SDL starts.</summary>
    internal static void CountInPixels() => Environment.SetEnvironmentVariable("SDL_WINDOWS_DPI_AWARENESS", "permonitorv2");
}
