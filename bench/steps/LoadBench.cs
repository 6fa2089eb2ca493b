using BenchmarkDotNet.Attributes;

namespace Zintaro.Bench;

/// <summary>What a player waits for: all tables and texts at the start, a level, a window. The last two have to fit into a frame.</summary>
public class LoadBench : IDisposable
{
    readonly DrawList _list = new();
    World _world = null!;

    [GlobalSetup]
    public void Setup()
    {
        _world = new World(new WorldOptions { ContentFolder = Budget.Content });
        StartUp.Run();
        Canvas.Create("Canvas");
    }

    [Benchmark]
    public void Tables()
    {
        ConfigManager.Instance.ClearLoad();
        ConfigManager.Instance.Load();
        foreach (var language in LanguageConfMan.Languages)
            ConfigManager.Instance.LoadLanguageDict(language);
    }

    [Benchmark]
    public object? Level() => LevelLoader.LoadLevelConfig(1);

    /// <summary>Opens a window, draws it and closes it again, with its half second of movement.</summary>
    [Benchmark]
    public void Window()
    {
        var window = PopupCreate.Instance.OpenPopupReturnPopUp(_world.Templates.Find("UI/Setting/Language"))!;
        _world.Step();
        _world.Drawing.Draw(_list);
        window.Close();
        _world.Run(0.3);
    }

    [GlobalCleanup]
    public void Dispose() => _world.Dispose();
}
