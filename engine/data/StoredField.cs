namespace VoZurovaRevevo.Triple;

/// <summary>One value of the player that outlives the program: a whole number or a text, its key, and how it begins.</summary>
sealed record StoredField(string Key, Func<TripleEngineData, object> Get, Action<TripleEngineData, object> Set)
{
    /// <summary>The value in the very first run, before anything was stored.</summary>
    public required object AtFirst { get; init; }

    /// <summary>The value when later runs find none, and in a new game.</summary>
    public required object WhenAbsent { get; init; }

    /// <summary>Whether the save text and the cloud have it too.</summary>
    public bool Copied { get; init; } = true;

    /// <summary>Whether a new game leaves it as it is.</summary>
    public bool Stays { get; init; }

    public static StoredField Number(string key, Func<TripleEngineData, int> get, Action<TripleEngineData, int> set) =>
        new(key, data => get(data), (data, value) => set(data, (int)value)) { AtFirst = 0, WhenAbsent = 0 };

    public static StoredField Text(string key, Func<TripleEngineData, string> get, Action<TripleEngineData, string> set) =>
        new(key, get, (data, value) => set(data, (string)value)) { AtFirst = "", WhenAbsent = "" };

    public void Load(TripleEngineData data) =>
        Set(data, WhenAbsent is int number ? PrefsWrap.GetInt(Key, number) : PrefsWrap.GetString(Key, (string)WhenAbsent));
}
