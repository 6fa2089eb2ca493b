using System.CommandLine;
using Zintaro.Qa;
using ZintaroTools;
using static ZintaroTools.AutoTestRobot;

namespace Zintaro.Desktop;

/// <summary>The arguments of the automatic player and of the screenshot robot.</summary>
sealed class RobotOptions
{
    const string UsualResults = "autotest-results";
    const int MostCores = 512, MostRepeats = 1_000_000, HighestLevel = 1_000_000, SpeedOfScreenshots = 10;

    readonly Option<bool> _autotest =
        Flag("--autotest", $"Play levels automatically, on a fresh profile, and write {ILevelTester.ResultFile}");
    readonly Option<bool> _screenshots = Flag("--screenshots", "Take a picture of each level, in a window");
    readonly Option<int?> _from = Number("--from", "The first level; without it the range begins with the list and stops BEFORE --to");
    readonly Option<int?> _to = Number("--to", "The last level; without it the range ends with the list");
    readonly Option<string> _levels = Folder("--levels", "Level files and their two lists; the shipped ones if not given");
    readonly Option<string> _results = Folder("--results", $"Where results and pictures go; {UsualResults} if not given");
    readonly Option<int?> _seed = Number("--seed", "The same seed gives the same games; 1 if not given");
    readonly Option<int?> _speed = Number(
        "--speed", $"In a window, 1 to {Clock.FastestSpeed}; if not given the fastest, for pictures {SpeedOfScreenshots}, with --step 1");
    readonly Option<bool> _pools = Flag("--pools", "--from and --to count pools of loop levels, from 1");
    readonly Option<bool> _unlisted = Flag("--unlisted", "Also try the numbers of the range that lev_res.txt does not name");
    readonly Option<bool> _difficulty = Flag("--difficulty", "Play levels as they are; without it special pieces fall in");
    readonly Option<int?> _repeat = Number("--repeat", "How often the range stands in the list");
    readonly Option<int?> _loops = Number("--loops", "How often the list is played");
    readonly Option<float?> _pause = new("--pause") { Description = $"Between two moves, in place of {UsualPause}", HelpName = "seconds" };
    readonly Option<int?> _cores = Number("--cores", "How many levels are played at once without a window; all cores if not given");
    readonly Option<bool> _window = Flag("--window", "Play on the screen");
    readonly Option<bool> _step = Flag("--step", "Play on the screen, as with --difficulty, a move for each click");

    Option[] OfBoth => [_autotest, _screenshots, _from, _to, _levels, _results, _seed, _speed];

    Option[] OfTester => [_pools, _unlisted, _difficulty, _repeat, _loops, _pause, _cores, _window, _step];

    public void AddTo(Command command)
    {
        foreach (var option in OfBoth.Concat(OfTester))
            command.Add(option);
    }

    public bool AreGiven(ParseResult given) => FirstGiven(given, [.. OfBoth, .. OfTester]) is not null;

    public ExitCode Run(ParseResult given)
    {
        if ((CheckChoice(given) ?? CheckNumbers(given) ?? CheckFolders(given)) is { } mistake)
            return Terminal.Say(new Refusal(ExitCode.WrongArgument, mistake));
        var run = new RobotRun(Plan(given));
        if (given.GetValue(_screenshots))
            return run.TakePictures();
        return given.GetValue(_window) || given.GetValue(_step)
            ? run.PlayInWindow()
            : run.PlayUnseen(given.GetValue(_cores) ?? Environment.ProcessorCount);
    }

    TestPlan Plan(ParseResult given) => new()
    {
        Type = given.GetValue(_step) ? autoTestType.difficultyStep
            : given.GetValue(_difficulty) ? autoTestType.difficulty : autoTestType.pass,
        First = given.GetValue(_from) ?? CommonFun.OpenEnd,
        Last = given.GetValue(_to) ?? CommonFun.OpenEnd,
        IsPools = given.GetValue(_pools),
        TriesUnlisted = given.GetValue(_unlisted),
        Repeat = given.GetValue(_repeat) ?? 1,
        Loops = given.GetValue(_loops) ?? 1,
        Speed = given.GetValue(_speed)
            ?? (given.GetValue(_screenshots) ? SpeedOfScreenshots : given.GetValue(_step) ? 1 : Clock.FastestSpeed),
        Pause = given.GetValue(_pause),
        Seed = given.GetValue(_seed) ?? 1,
        LevelFolder = given.GetValue(_levels),
        Results = new ResultFolder(given.GetValue(_results) ?? UsualResults),
    };

    string? CheckChoice(ParseResult given)
    {
        if (given.GetValue(_screenshots))
            return FirstGiven(given, [_autotest, .. OfTester]) is { } alien ? $"{alien} does not go with --screenshots." : null;
        if (!given.GetValue(_autotest))
            return $"{FirstGiven(given, [.. OfBoth, .. OfTester])} needs --autotest.";
        return given.GetValue(_pools) && (given.GetValue(_from) is null || given.GetValue(_to) is null)
            ? "--pools needs --from and --to."
            : null;
    }

    string? CheckNumbers(ParseResult given)
    {
        (Option<int?> Option, int Least, int Most)[] bounds =
        [
            (_from, 1, HighestLevel), (_to, 1, HighestLevel), (_seed, 0, int.MaxValue), (_speed, 1, Clock.FastestSpeed),
            (_repeat, 1, MostRepeats), (_loops, 1, MostRepeats), (_cores, 1, MostCores),
        ];
        foreach (var (option, least, most) in bounds)
            if (given.GetValue(option) is { } number && (number < least || number > most))
                return $"{option.Name} takes a number from {least} to {most}.";
        if (given.GetValue(_pause) is not (null or (>= 0 and <= 60)))
            return "--pause takes from 0 to 60 seconds.";
        var (first, last) = (given.GetValue(_from), given.GetValue(_to));
        return first > last ? $"The range runs backwards: --from {first} lies after --to {last}." : null;
    }

    string? CheckFolders(ParseResult given) =>
        given.GetValue(_levels) is { } levels && !Directory.Exists(levels) ? $"There is no folder of levels \"{levels}\"."
        : given.GetValue(_results) is "" ? "--results needs the name of a folder."
        : null;

    static string? FirstGiven(ParseResult given, Option[] options) =>
        options.FirstOrDefault(option => given.GetResult(option) is { Implicit: false })?.Name;

    static Option<bool> Flag(string name, string help) => new(name) { Description = help };

    static Option<int?> Number(string name, string help) => new(name)
    {
        Description = help,
        HelpName = "number",
        CustomParser = result =>
        {
            if (int.TryParse(result.Tokens[0].Value, out var number))
                return number;
            result.AddError($"{name} takes a whole number, not '{result.Tokens[0].Value}'");
            return null;
        },
    };

    static Option<string> Folder(string name, string help) => new(name) { Description = help, HelpName = "folder" };
}
