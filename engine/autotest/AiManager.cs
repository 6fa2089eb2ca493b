namespace VoZurovaRevevo.Triple;

/// <summary>What each kind of move is worth in the list of hints, and which levels the map's test run plays.</summary>
/// <remarks>Moves whose priority is 1 or 5 come first, those with 6 last, all others between them in random order.</remarks>
public sealed class AiManager : Component
{
    public static AiManager instance => World.Current.Find<AiManager>().Alive() ?? Create();

    public AiSetting LevelStart { get; } = new("level_start", 1);
    public AiSetting LevelEnd { get; } = new("level_end", 10);

    /// <summary>How many times the test run plays its levels.</summary>
    public AiSetting LevelLoop { get; } = new("level_looptimes", 1);

    /// <summary>How many failures make the test run go on to the next level.</summary>
    public AiSetting LevelFail { get; } = new("level_failtimes", 3);

    /// <summary>The priority of five in a row.</summary>
    public AiSetting MatchType1 { get; } = new("line_5_priority", 2);

    /// <summary>Two runs that cross.</summary>
    public AiSetting MatchType2 { get; } = new("angle_5_priority", 3);

    /// <summary>Four in a row.</summary>
    public AiSetting MatchType3 { get; } = new("line_4_priority", 4);

    /// <summary>A match beside a special piece. Only stored.</summary>
    public AiSetting MatchType4 { get; } = new("effect_neighbor_priority", 5);

    /// <summary>Two pieces that act together.</summary>
    public AiSetting MatchType5 { get; } = new("effect_swap_priority", 1);

    /// <summary>Three in a row.</summary>
    public AiSetting MatchType6 { get; } = new("line_3_priority", 6);

    /// <summary>A square.</summary>
    public AiSetting MatchType7 { get; } = new(null, 7);

    // From here on they are only shown and stored.
    public AiSetting MatchTypeFind1 { get; } = new("line_5_find", 80);
    public AiSetting MatchTypeFind2 { get; } = new("angle_5_find", 88);
    public AiSetting MatchTypeFind3 { get; } = new("line_4_find", 80);
    public AiSetting MatchTypeFind4 { get; } = new("effect_neighbor_find", 10);
    public AiSetting MatchTypeFind5 { get; } = new("effect_swap_find", 100);
    public AiSetting MatchTypeFind6 { get; } = new("line_3_find", 70);
    public AiSetting ThresholdN { get; } = new("thresholdN", 10);
    public AiSetting ThresholdM { get; } = new("thresholdM", 10);
    public AiSetting ThresholdFind { get; } = new("thresholdFind", 90);

    /// <summary>All that have a key.</summary>
    public IReadOnlyList<AiSetting> Stored => field ??=
    [
        LevelStart, LevelEnd, LevelLoop, LevelFail, MatchType1, MatchType2, MatchType3, MatchType4, MatchType5, MatchType6,
        MatchTypeFind1, MatchTypeFind2, MatchTypeFind3, MatchTypeFind4, MatchTypeFind5, MatchTypeFind6,
        ThresholdN, ThresholdM, ThresholdFind,
    ];

    public void initData()
    {
        foreach (var setting in Stored)
            setting.Text = ReadString("", setting.Key!, setting.Default);
    }

    /// <summary>Reads all values again.</summary>
    public void InIt() => initData();

    /// <summary>The stored text of a key. The store has no sections.</summary>
    public string ReadString(string Section, string Ident, string Default) => PrefsWrap.GetString(Ident, Default);

    /// <summary>Stores a text under any key; the value of that key, if there is one, changes at once.</summary>
    public void WriteString(string Section, string Ident, string Value)
    {
        PrefsWrap.SetString(Ident, Value);
        Stored.FirstOrDefault(setting => setting.Key == Ident)?.Text = Value;
    }

    [Template(Configure.AiManager)]
    static void Furnish(SceneObject settings) => settings.Add<AiManager>();

    static AiManager Create()
    {
        var made = SceneObject.From(World.Current.Templates.Find(Configure.AiManager))!.Get<AiManager>()!;
        made.Object.Survives = true;
        made.initData();
        World.Current.Set(made);
        return made;
    }
}
