using System.Reflection;
using Zintaro.Platform;

namespace Zintaro.Tests;

/// <summary>A fresh world for one test. An exception that was logged and not forgotten fails the test.</summary>
public sealed class TestWorld : IDisposable
{
    public static readonly string PackedContent = typeof(TestWorld).Assembly
        .GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == "PackedContent").Value!;

    public TestWorld(int seed = 1, string? dataFolder = null, string? contentFolder = null)
    {
        World = new World(new WorldOptions { Seed = seed, ContentFolder = contentFolder ?? PackedContent, DataFolder = dataFolder });
        World.Log.Written += line => Lines.Add(line);
    }

    public World World { get; }

    public List<LogLine> Lines { get; } = [];

    public void Dispose()
    {
        var faults = World.Log.Faults.ToArray();
        World.Dispose();
        Assert.Empty(faults);
    }
}
