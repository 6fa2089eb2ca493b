using System.ComponentModel;
using System.Diagnostics;

namespace ZintaroTools;

/// <summary>What tools ask of their surroundings: the window, the editor, and the desktop's own programs.</summary>
public sealed class Workbench : Singleton<Workbench>
{
    public const string EditorScene = "LevelEditor";

    /// <summary>An opener that fails does so at once; one that still runs after this has something to show.</summary>
    static readonly TimeSpan OpenersAnswer = TimeSpan.FromSeconds(1);

    public static (int Width, int Height) EditorSize => (1766, 993);

    /// <summary>The size that a tool last asked for.</summary>
    public (int Width, int Height)? WantedSize => World.Current.Device.Window.WantedSize;

    /// <summary>Starts a program with one argument; false when that failed. A test replaces it.</summary>
    public Func<string, string, bool> Starter { get; set; } = Start;

    static string Opener => OperatingSystem.IsWindows() ? "explorer.exe" : OperatingSystem.IsMacOS() ? "open" : "xdg-open";

    /// <summary>Asks for a window of this size, not full screen. It shrinks to fit the monitor.</summary>
    public void Resize((int Width, int Height) size) => World.Current.Device.Window.Resize(size);

    /// <summary>Stops the level in play and opens the editor. A program that has none ends.</summary>
    public void ReturnToEditor()
    {
        var world = World.Current;
        Resize(EditorSize);
        QvMapData.Instance.gameMode = GameModes.Quit;
        if (world.Scenes.IsDefined(EditorScene))
            world.Scenes.Open(EditorScene);
        else
            world.End();
    }

    /// <summary>Shows a file or a folder in the file browser.</summary>
    public void Reveal(string path) => Open(path, static full =>
        OperatingSystem.IsWindows() ? $"/Select,{full}" : File.Exists(full) ? Path.GetDirectoryName(full)! : full);

    /// <summary>Opens a file with its usual program.</summary>
    public void View(string path) => Open(path, static full => full);

    void Open(string path, Func<string, string> argument)
    {
        if (!World.Current.Drawing.HasWindow)
            return;
        // A full path can't be taken for an option.
        var full = Path.GetFullPath(path.Length > 0 ? path : ".");
        if (!Starter(Opener, argument(full)))
            Console.WriteLine(full);
    }

    static bool Start(string program, string argument)
    {
        try
        {
            using var opener = Process.Start(new ProcessStartInfo(program, [argument]))!;
            // The exit code of Windows' file browser means nothing.
            return OperatingSystem.IsWindows() || !opener.WaitForExit(OpenersAnswer) || opener.ExitCode == 0;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
