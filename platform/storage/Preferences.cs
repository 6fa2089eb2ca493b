namespace Zintaro.Platform;

/// <summary>The player's stored values by key: whole numbers, numbers and texts.</summary>
/// <remarks>A change lives in memory until <see cref="Save"/>, which is cheap enough for every coin.</remarks>
public sealed class Preferences : IDisposable
{
    readonly HashSet<string> _changed = [];
    readonly Files _files;
    readonly Log _log;
    PreferenceStore? _store;
    int _holds;
    volatile bool _isSealed;

    internal Preferences(Files files, Log log) => (_files, _log) = (files, log);

    // Read when first asked for: by then somebody listens to the log.
    Dictionary<string, StoredValue> Values => field ??= Load();

    /// <summary>Why the last save failed, or why the first one will.</summary>
    public SaveTrouble Trouble
    {
        get
        {
            _ = Values;
            return _store?.Trouble ?? SaveTrouble.None;
        }
    }

    /// <summary>Whether a saved game was there of which nothing can be read any more. Its files are kept as ".damaged".</summary>
    public bool IsLost
    {
        get
        {
            _ = Values;
            return _store?.IsLost == true;
        }
    }

    /// <summary>Whether saves are put off. Turning it off saves what has changed since, and so does the end of the world.</summary>
    public bool IsPostponed
    {
        get;
        set
        {
            field = value;
            if (!value)
                Save();
        }
    }

    public int GetInt(string key, int missing = 0) => Values.TryGetValue(key, out var v) && v.Kind == StoredKind.Int ? v.Bits : missing;

    public float GetFloat(string key, float missing = 0) => Values.TryGetValue(key, out var v) && v.Kind == StoredKind.Float ? v.Float : missing;

    public string GetText(string key, string missing = "") => Values.TryGetValue(key, out var v) && v.Kind == StoredKind.Text ? v.Text! : missing;

    public void Set(string key, int value) => Set(key, StoredValue.Of(value));

    public void Set(string key, float value) => Set(key, StoredValue.Of(value));

    public void Set(string key, string value) => Set(key, StoredValue.Of(value));

    public bool Has(string key) => Values.ContainsKey(key);

    public void Delete(string key)
    {
        if (Values.Remove(key))
            _changed.Add(key);
    }

    public void DeleteAllBut(IEnumerable<string> kept)
    {
        foreach (var key in Values.Keys.Except(kept).ToList())
            Delete(key);
    }

    /// <summary>Writes the changes; whatever happens to the program, the next start finds this state or the one saved before.</summary>
    /// <returns>False when they were not written. They are kept, and the next save tries again.</returns>
    public bool Save()
    {
        if (_holds > 0 || IsPostponed)
            return true;
        if (_changed.Count == 0 && _store?.IsDue != true)
            return true;
        if (_isSealed || _store?.Save(Values, _changed) == false)
            return false;
        _changed.Clear();
        return true;
    }

    /// <summary>Holds <see cref="Save"/> back until the result is disposed, and saves then: all changes in between are stored, or none. Holds may nest.</summary>
    public SaveHold HoldSaves()
    {
        _holds++;
        return new SaveHold(this);
    }

    /// <summary>Checks whether the saved values still lie where they were written, and returns the trouble that the next <see cref="Save"/> has to clear up.</summary>
    public SaveTrouble Check()
    {
        Look();
        return Trouble;
    }

    public void Dispose()
    {
        IsPostponed = false;
        _store?.Flush();
        // If the disk has refused the last save, or other files lie in its place, all is written anew.
        Look();
        Save();
        // From now on the folder may belong to another run.
        Seal();
        _store?.Dispose();
    }

    /// <summary>Leaves the save as it is, for good.</summary>
    internal void Seal() => _isSealed = true;

    internal void EndHold()
    {
        _holds--;
        Save();
    }

    void Look()
    {
        if (!_isSealed)
            _store?.Check();
    }

    void Set(string key, StoredValue value)
    {
        if (Values.TryGetValue(key, out var old) && old == value)
            return;
        Values[key] = value;
        _changed.Add(key);
    }

    Dictionary<string, StoredValue> Load()
    {
        if (!_files.Lasting)
            return [];
        _store = new PreferenceStore(_files, _log);
        return _store.Load();
    }
}
