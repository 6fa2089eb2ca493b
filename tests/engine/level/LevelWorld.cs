using System.Text;

namespace Zintaro.Tests;

/// <summary>A fresh world that knows the elements and can load levels, with the engine alone: the game's tests begin with its start-up.</summary>
public sealed class LevelWorld : IDisposable
{
    readonly TestWorld _test;

    public LevelWorld(int seed = 1)
    {
        _test = new TestWorld(seed);
        Engine.Instance.engineConfig.AddDict(ConfigManager.Instance.LoadGameConfigDict());
        ItemConfigsLoader.Install();
        QvMapDataDelegate.Instance.getLevelFileFolder = _ => LevelLoader.LEVEL_FILE_PATH;
        ConfigManagerHandle.Instance.levelResMan_GetLevelRes = id => $"lev_{id}";
        ConfigManagerHandle.Instance.levelPropertyConfMan_GetInfo = _ => null;
    }

    public World World => _test.World;

    public List<LogLine> Lines => _test.Lines;

    public void Ship(string name, string text) => World.Files.ReplaceContent(name, Encoding.UTF8.GetBytes(text));

    public void Dispose() => _test.Dispose();
}
