using ZintaroTools.Campaign;

namespace Zintaro.Lives;

/// <summary>What a life has come across. What none does is either made for tests and tools, or lacks a wire.</summary>
public sealed class Met
{
    static readonly string[] BusEvents =
        [.. typeof(EventNames).GetFields().Select(static name => name.GetValue(null)).OfType<string>()];

    public HashSet<string> Windows { get; } = [];

    /// <summary>The live events that were open on a map.</summary>
    public HashSet<switchType> Events { get; } = [];

    /// <summary>Where rewards came from.</summary>
    public HashSet<OutputType> Sources { get; } = [];

    public HashSet<itemType> Obstacles { get; } = [];

    /// <summary>The events of the bus.</summary>
    public HashSet<string> Raised { get; } = [];

    static IEnumerable<switchType> Scheduled =>
        Enum.GetValues<switchType>().Where(static type => ConfigManager.Instance.switchConfMan.GetInfo(type) is not null);

    /// <summary>Lists all that the game has and none of the lives has met.</summary>
    public static IEnumerable<string> Missed(IReadOnlyList<Met> lives)
    {
        using var world = new World(new WorldOptions { ContentFolder = Folders.PackedContent });
        StartUp.Run();
        var elements = N_ItemConfigs.Instance.itemCofingDict.Values.Select(static item => item.itemType);
        return
        [
            Line("Windows", AllWindows(world), static met => met.Windows),
            Line("Live events", Scheduled, static met => met.Events),
            Line("Sources of rewards", Enum.GetValues<OutputType>().Except([OutputType.none]), static met => met.Sources),
            Line("Obstacles and other elements", elements, static met => met.Obstacles),
            Line("Events of the bus", BusEvents, static met => met.Raised),
        ];

        string Line<T>(string kind, IEnumerable<T> all, Func<Met, IEnumerable<T>> met)
        {
            var known = all.Distinct().ToList();
            var missed = known.Except(lives.SelectMany(met)).Select(static thing => $"{thing}").Order().ToList();
            return $"{kind} that no life has met, {missed.Count} of {known.Count}: {string.Join(", ", missed)}";
        }
    }

    internal void Listen() => EventSystem.Instance.RegisterEventHandle(BusEvents, (name, _) => Raised.Add(name));

    internal void Icons() => Events.UnionWith(Scheduled.Where(ActivityData.Instance.switchRuntimeMan.IsOpen));

    /// <summary>Furnishes every template below a sleeping object, where nothing wakes.</summary>
    static IEnumerable<string> AllWindows(World world)
    {
        var shelf = new SceneObject("shelf") { Active = false };
        foreach (var key in Templates.Keys)
            world.Guarded(() => SceneObject.From(world.Templates.Find(key), shelf));
        return shelf.GetAllBelow<Popup>(alsoSleeping: true).Where(window => window.Object.Parent == shelf).Select(Sight.NameOf);
    }
}
