using System.Runtime.InteropServices;

namespace Zintaro.Desktop;

/// <summary>What the program says on the console: plain text, and never a stack trace.</summary>
static class Terminal
{
    const int ParentProcess = -1;

    /// <summary>A program with a window has no console on Windows, unless it joins that of whoever started it.</summary>
    public static void Join()
    {
        if (OperatingSystem.IsWindows())
            AttachConsole(ParentProcess);
    }

    /// <summary>Shows a world's warnings and errors. Those that follow a refusal are only its consequences.</summary>
    public static void Follow(World world) => world.Log.Written += line =>
    {
        if (line.Level != LogLevel.Log && world.Refusal is null)
            Write($"{line.Level}: {line.Text}");
    };

    public static ExitCode Say(Refusal refusal)
    {
        Write(refusal.Sentence);
        return refusal.Code;
    }

    /// <summary>Nobody needs these lines: where the console is a file, its disk may be full.</summary>
    public static void Write(string text)
    {
        try
        {
            Console.Error.WriteLine(DebugWrap.Plain(text));
        }
        catch (IOException)
        {
        }
    }

    [DllImport("kernel32")]
    static extern bool AttachConsole(int process);
}
