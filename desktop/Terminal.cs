using System.Text.RegularExpressions;
using Zintaro.Platform;

namespace Zintaro.Desktop;

/// <summary>What the program says on the console: plain text, and never a stack trace.</summary>
static partial class Terminal
{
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

    public static void Write(string text) => Console.Error.WriteLine(Markup().Replace(text, ""));

    [GeneratedRegex("<color=[^>]*>|</color>")]
    private static partial Regex Markup();
}
