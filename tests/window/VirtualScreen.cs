using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;
using System.Reflection;

namespace Zintaro.Tests;

/// <summary>A program on a screen of its own that nobody sees, with a mouse and a keyboard that are not the developer's.</summary>
sealed class VirtualScreen : IDisposable
{
    public const int Width = 540, Height = 960;

    /// <summary>For `env`: a program that a script has begun in the background would otherwise ignore Ctrl+C, and rightly so.</summary>
    public const string HearsSignals = "--default-signal=INT,HUP";

    const string LogMark = "Log: ";

    /// <summary>For one answer of a program. On a machine with twenty times too much to do, its start alone takes over a minute.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromMinutes(4);

    readonly string _folder = Directory.CreateTempSubdirectory("zintaro-window-").FullName;
    readonly Process _screen;
    readonly Process? _program;
    readonly BlockingCollection<string> _lines = [];
    readonly List<string> _unheard = [];

    /// <summary>An empty screen, for a test that starts its program by itself.</summary>
    public VirtualScreen() : this((Width, Height))
    {
    }

    VirtualScreen((int Width, int Height) size)
    {
        _screen = StartOrSkip("Xvfb", $"-displayfd 1 -screen 0 {size.Width}x{size.Height}x24 -nolisten tcp -noreset -fbdir {_folder}");
        Display = ":" + _screen.StandardOutput.ReadLine();
        StartOrSkip("xdotool", "version").WaitForExit();
    }

    /// <summary>Starts a scene of the gallery, or another program, as for a new player.</summary>
    /// <param name="prepare">Is given <see cref="Home"/> before the program starts.</param>
    public VirtualScreen(string arguments, string program = "Gallery", (int, int)? size = null, Action<string>? prepare = null)
        : this(size ?? (Width, Height))
    {
        prepare?.Invoke(_folder);
        var path = typeof(VirtualScreen).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == program).Value!;
        _program = Start("env", $"{HearsSignals} \"{path}\" {arguments}");
        _program.OutputDataReceived += (_, e) => Take(e.Data);
        _program.BeginOutputReadLine();
    }

    /// <summary>The folder below which the program keeps its data.</summary>
    public string Home => _folder;

    /// <summary>The value of DISPLAY that leads here.</summary>
    public string Display { get; }

    /// <summary>Waits until the program says something that begins like this, and returns the rest of the line. What else it says is kept for later.</summary>
    public string Hear(string beginning)
    {
        var (known, asked) = (_unheard.FindIndex(Begins), Stopwatch.GetTimestamp());
        while (known < 0)
        {
            if (!_lines.TryTake(out var line, Patience) || Stopwatch.GetElapsedTime(asked) > 2 * Patience)
                throw new TimeoutException($"The program did not say \"{beginning}\", but: {string.Join('\n', _unheard)}");
            _unheard.Add(line);
            known = Begins(line) ? _unheard.Count - 1 : -1;
        }

        var heard = _unheard[known];
        _unheard.RemoveAt(known);
        return heard[beginning.Length..];

        bool Begins(string line) => line.StartsWith(beginning, StringComparison.Ordinal);
    }

    /// <summary>Lets a scene that has a pulse go on for a whole beat, however slow the machine is.</summary>
    public void AwaitBeat()
    {
        var now = Stopwatch.GetTimestamp();
        while (long.Parse(Hear("beat ")) < now)
            continue;
        Hear("beat ");
    }

    /// <summary>Moves the mouse and presses keys; the words are xdotool's.</summary>
    public string Do(string actions)
    {
        using var hand = Start("xdotool", actions);
        var said = hand.StandardOutput.ReadToEnd();
        hand.WaitForExit();
        Assert.Equal(0, hand.ExitCode);
        return said;
    }

    /// <summary>Waits for a window of that title. One that goes while xdotool looks at it ends xdotool with an error, so it is asked again.</summary>
    public void AwaitWindow(string title)
    {
        Assert.True(SpinWait.SpinUntil(IsThere, Patience), $"There is no window \"{title}\".");

        bool IsThere()
        {
            using var hand = Start("xdotool", $"search --onlyvisible --name \"{title}\"");
            var found = hand.StandardOutput.ReadToEnd();
            hand.WaitForExit();
            return found.Length > 0;
        }
    }

    /// <summary>What the screen shows now, whoever drew it.</summary>
    public Sight Look() => new(File.ReadAllBytes(Path.Combine(_folder, "Xvfb_screen0")));

    /// <summary>As a click on the cross of the window with this title.</summary>
    public void AskToClose(string title) => CloseRequest.Send(Display, long.Parse(Do($"search --name \"{title}\"").Split('\n')[0]));

    /// <summary>The id of the window at a place: xdotool does not find a message box by its name.</summary>
    public string WindowAt(int x, int y) => Do($"mousemove {x} {y} getmouselocation").Split("window:")[1].Trim();

    void Take(string? line)
    {
        if (line is null)
            _lines.CompleteAdding();
        else
            _lines.Add(line.StartsWith(LogMark, StringComparison.Ordinal) ? line[LogMark.Length..] : line);
    }

    public void Dispose()
    {
        if (_program is not null)
            End(_program);
        End(_screen);
        Directory.Delete(_folder, recursive: true);
    }

    static void End(Process process)
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }

    Process Start(string program, string arguments) => Process.Start(new ProcessStartInfo(program, arguments)
    {
        RedirectStandardOutput = true,
        Environment = { ["DISPLAY"] = Display, ["SDL_VIDEODRIVER"] = "x11", ["TMPDIR"] = _folder, ["XDG_DATA_HOME"] = _folder },
    })!;

    Process StartOrSkip(string program, string arguments)
    {
        try
        {
            return Start(program, arguments);
        }
        catch (Win32Exception)
        {
            _screen?.Kill();
            Directory.Delete(_folder, recursive: true);
            Assert.Skip($"The window is tried on a virtual screen, and {program} is not installed.");
            throw;
        }
    }
}
