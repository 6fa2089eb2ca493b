namespace Zintaro.Tests;

/// <summary>A player at level 12 with a folder for reports, in no scene. The report of the start has been made and removed.</summary>
sealed class Reporter : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("reports-").FullName;
    readonly TestWorld _test;

    public Reporter(string settings = "", bool isQA = false)
    {
        File.WriteAllText(Path.Combine(_folder, BuildSettings.PlayersFileName), settings);
        _test = new TestWorld(dataFolder: _folder);
        World.Files.ReplaceContent("Data/GameConfig.txt", isQA ? "version=1\nisQa=true"u8.ToArray() : "version=1\nisQa=false"u8.ToArray());
        StartUp.Run();
        TripleEngineData.instance.SaveOpendedLevel(12);
        _ = Configure.instance;
        World.Run(0.1);
        File.Delete(Reports.FilePath);
    }

    public World World => _test.World;

    public IEnumerable<string> Warnings => _test.Lines.Where(line => line.Level == LogLevel.Warning).Select(line => line.Text);

    public void Dispose()
    {
        _test.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
