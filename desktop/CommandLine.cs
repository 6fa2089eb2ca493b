using System.CommandLine;

namespace Zintaro.Desktop;

/// <summary>The program's arguments. An option is a field and its place in <see cref="Build"/>; a tool is a <see cref="Command"/> with an action.</summary>
/// <remarks>Only <see cref="GameRun"/> may need a display or the player's folder, or show a message box.</remarks>
sealed class CommandLine
{
    public const string FirstFrame = "--first-frame";

    readonly Option<bool> _check = new("--check") { Description = "Read all shipped files without a window, and list their faults" };
    readonly Option<bool> _firstFrame = new(FirstFrame) { Description = "End after the first frame, and say how long the start took" };
    readonly RobotOptions _robots = new();

    public static ExitCode Run(string[] arguments)
    {
        var parsed = new CommandLine().Build().Parse(arguments);
        if (parsed.Errors is [var error, ..])
            return Terminal.Say(new Refusal(ExitCode.WrongArgument, $"{error.Message.TrimEnd('.')}: --help lists what Zintaro understands."));
        try
        {
            return (ExitCode)parsed.Invoke(new InvocationConfiguration { EnableDefaultExceptionHandler = false });
        }
        catch (Exception e)
        {
            return Terminal.Say(new Refusal(ExitCode.Failed, $"Zintaro has met a fault and must end ({e.Message})."));
        }
    }

    RootCommand Build()
    {
        var root = new RootCommand("Zintaro, a match-3 puzzle game. Without options it opens its window.") { _check, _firstFrame };
        _robots.AddTo(root);
        root.SetAction(given => (int)Start(given));
        return root;
    }

    ExitCode Start(ParseResult given) =>
        _robots.AreGiven(given) ? _robots.Run(given)
        : given.GetValue(_check) ? Check()
        : new GameRun { EndsAfterFirstFrame = given.GetValue(_firstFrame) }.Run();

    static ExitCode Check()
    {
        var faults = ContentCheck.Run();
        foreach (var fault in faults)
            Terminal.Write(fault.ToString());
        return faults.Count == 0 ? ExitCode.Done : ExitCode.Failed;
    }
}
