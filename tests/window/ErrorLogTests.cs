using Zintaro.Desktop;

namespace Zintaro.Tests;

public sealed class ErrorLogTests : IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("errors-");

    string Place => Path.Combine(_folder.FullName, ErrorLog.FileName);

    string[] Kept => [.. File.ReadLines(Place).Where(static line => line.Contains(" Warning: ")).Select(static line => line.Split(": ")[1])];

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void Each_start_adds_its_errors_once_until_the_file_is_too_long()
    {
        Start("first", "first", "second");
        Start();
        Start("first");
        Assert.Equal(["first", "second", "first"], Kept);

        Start("third", new string('.', ErrorLog.Limit), "fourth");
        Assert.Equal(6, Kept.Length);
        Start("fifth");
        Assert.Equal(["fifth"], Kept);
    }

    [Fact]
    public void A_flood_ends_and_a_disk_that_takes_nothing_is_no_trouble()
    {
        Start([.. Enumerable.Range(0, 2 * ErrorLog.MostLines).Select(static number => $"{number}")]);
        Assert.Equal(ErrorLog.MostLines, Kept.Length);

        File.Delete(Place);
        Directory.CreateDirectory(Place);
        Start("lost");
    }

    void Start(params string[] warnings)
    {
        using var test = new TestWorld(dataFolder: _folder.FullName);
        ErrorLog.Follow(test.World);
        test.World.Log.Info("all is well");
        foreach (var warning in warnings)
            test.World.Log.Warning(warning);
    }
}
