using System.Text.RegularExpressions;
using ZintaroTools;

namespace Zintaro.Tests;

/// <summary>A folder with a level that is won, one won with too many moves, one that can't be won, and one without a file.</summary>
sealed class DesignersFolder : IDisposable
{
    public const int Won = 1, Late = 2, Hopeless = 3, Missing = 4;

    public DesignersFolder()
    {
        using var test = new TestWorld();
        StartUp.Run();
        Directory.CreateDirectory(Levels);
        File.WriteAllLines(Path.Combine(Levels, "lev_res.txt"), Enumerable.Range(1, Missing).Select(id => $"{id}\tlev_{id}"));
        Draw(Won, moves: 20, reds: 12);
        Draw(Late, moves: 4, reds: 36);
        Draw(Hopeless, moves: 2, reds: 999);
    }

    public string Root { get; } = Directory.CreateTempSubdirectory("zintaro-designer-").FullName;

    public string Levels => Path.Combine(Root, "levels");

    public TestPlan Plan => new()
    {
        Type = ZintaroTools.AutoTestRobot.autoTestType.difficulty,
        LevelFolder = Levels,
        Results = new ResultFolder(Path.Combine(Root, "results")),
    };

    /// <summary>The result file, without the seconds of the run.</summary>
    public string Results => Regex.Replace(File.ReadAllText(Plan.Results.LogPath), @"use \d+ s", "use # s");

    public void Dispose() => Directory.Delete(Root, recursive: true);

    void Draw(int id, int moves, int reds)
    {
        var level = BoardText.Read($"{BoardText.Draw(7, 7, static (_, _) => '.')}\n\ntargets: red {reds}", id);
        level.baseConfig.easyMoves = moves;
        File.WriteAllText(Path.Combine(Levels, $"lev_{id}.json"), level.GetJsonStr());
    }
}
