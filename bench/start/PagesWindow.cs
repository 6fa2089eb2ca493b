using Zintaro.Window;

namespace Zintaro.Bench;

/// <summary>Shows and leaves every atlas page in turn, over a level, and watches the memory of the process.</summary>
sealed class PagesWindow : Component
{
    const int Rounds = 50, FramesOfPage = 3;

    /// <summary>By then the loading screen has gone and the level stands.</summary>
    static readonly TimeSpan Begins = TimeSpan.FromSeconds(15);

    readonly long[] _peaks = new long[Rounds];
    string[] _pictures = [];
    SpriteView _view = null!;
    long _peakOfStart;
    int _frames;

    /// <summary>Whether memory stayed within its budget and did not grow.</summary>
    public static bool Run()
    {
        using var world = new World(new WorldOptions { ContentFolder = Budget.Content });
        var options = new WindowOptions { Size = (Budget.Width, Budget.Height), RunsInBackground = true, DrawsEachStep = true };
        using var window = new WorldWindow(world, options);
        GameScenes.Begin(world);
        var watch = new SceneObject("pages") { Survives = true }.Add<PagesWindow>();
        watch._view = watch.Object.Add<SpriteView>();
        watch._pictures = OneOfEachPage(Budget.Content);
        window.Run();
        return watch.Report();
    }

    /// <summary>Each frame is one step here.</summary>
    protected override void OnStep()
    {
        var megabytes = Environment.WorkingSet >> 20;
        if (World.Clock.Real < Begins)
        {
            _peakOfStart = Math.Max(_peakOfStart, megabytes);
            return;
        }

        var (round, page) = Math.DivRem(_frames++ / FramesOfPage, _pictures.Length);
        if (round == Rounds)
        {
            World.End();
            return;
        }

        _view.Sprite = World.Get<Pictures>().Find(_pictures[page]);
        _peaks[round] = Math.Max(_peaks[round], megabytes);
    }

    static string[] OneOfEachPage(string content)
    {
        var index = File.ReadAllText(Path.Combine(content, Pictures.IndexFile(Pictures.CellSizes[1])));
        var sprites = PictureIndex.Read(index, (name, width, height) => new Texture(name, width, height));
        return [.. sprites.Values.DistinctBy(sprite => sprite.Texture.Name).Select(sprite => sprite.Name)];
    }

    bool Report()
    {
        var tens = _peaks.Chunk(10).Select(ten => ten.Max()).ToList();
        var holds = Math.Max(tens.Max(), _peakOfStart) <= Budget.Megabytes && tens[^1] <= tens[0] + Budget.NoiseMegabytes && _peaks[^1] > 0;
        Console.WriteLine($"From the start to the first round: up to {_peakOfStart} MB.");
        Console.WriteLine($"{_pictures.Length} pages, {Rounds} rounds. The most memory in each ten rounds: {string.Join(", ", tens)} MB.");
        Console.WriteLine(holds ? $"Start and rounds stay within {Budget.Megabytes} MB, and memory does not grow." : $"Memory grows, or takes more than {Budget.Megabytes} MB.");
        return holds;
    }
}
