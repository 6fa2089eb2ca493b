using System.Globalization;

/// <summary>The remote configuration of the desktop: <c>key=value</c> lines among the shipped files, and over them the player's.</summary>
/// <remarks>Like a server's values they are first fetched, and count from their activation.</remarks>
public sealed class RemoteConfig : Singleton<RemoteConfig>
{
    public const string FileName = "Data/RemoteConfig.txt", PlayersFileName = "RemoteConfig.txt";

    readonly HashSet<string> _saidFaults = [];
    IReadOnlyDictionary<string, object> _defaults = new Dictionary<string, object>();
    Dictionary<string, string> _fetched = [], _active = [];

    /// <summary>Sets the numbers and texts of the keys that no file names.</summary>
    public void SetDefaults(IReadOnlyDictionary<string, object> defaults) => _defaults = defaults;

    /// <summary>The active value, or the default; null for a key that has neither.</summary>
    public string? GetValue(string key) => _active.GetValueOrDefault(key) ?? _defaults.GetValueOrDefault(key)?.ToString();

    /// <summary>Reads the files. What is damaged in them is left out, and logged once.</summary>
    public void Fetch()
    {
        var files = World.Current.Files;
        _fetched = [];
        Take(FileName, static () => AssetSyncLoader.LoadTextFileFromStreamingAsset(FileName));
        if (files.Lasting)
            Take(PlayersFileName, () => Files.ReadText(Path.Combine(files.DataFolder, PlayersFileName)));
    }

    public void FetchAndActivate()
    {
        Fetch();
        _active = _fetched;
    }

    internal static bool ReadInteger(string? text, out long value) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);

    /// <summary>A switch must be a whole number. The testers' list has a place for each, so it tells which keys are switches.</summary>
    static bool Fits(string key, string value) =>
        ReadInteger(value, out _) || !TripleGameData.Instance.ABTEST_DEBUG_REMOTEVALUE.ContainsKey(key);

    void Take(string file, Func<string?> read)
    {
        try
        {
            if (TakeLines(read() ?? "") is [var first, ..] ignored)
                Say($"{file} is damaged: {ignored.Count} of its lines are ignored, the first is line {first}.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Say($"{file} can't be read: {e.Message}");
        }
    }

    /// <returns>The numbers of the lines that make no sense.</returns>
    List<int> TakeLines(string text)
    {
        var ignored = new List<int>();
        foreach (var (index, line) in text.Split('\n', StringSplitOptions.TrimEntries).Index())
        {
            if (line is "" or ['#', ..])
                continue;
            if (line.Split('=', 2, StringSplitOptions.TrimEntries) is [var key, var value] && Fits(key, value))
                _fetched[key] = value;
            else
                ignored.Add(index + 1);
        }

        return ignored;
    }

    void Say(string fault)
    {
        if (_saidFaults.Add(fault))
            World.Current.Log.Warning(fault);
    }
}
