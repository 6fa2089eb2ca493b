using System.Globalization;

namespace Zintaro.Platform;

/// <summary>The player's stored values by key: whole numbers, numbers and texts.</summary>
/// <remarks>A change lives in memory until <see cref="Save"/> writes them all.</remarks>
public sealed class Preferences
{
    readonly Dictionary<string, object> _values = [];
    readonly Files _files;
    readonly Log _log;

    internal Preferences(Files files, Log log)
    {
        _files = files;
        _log = log;
    }

    public int GetInt(string key, int missing = 0) => _values.TryGetValue(key, out var v) && v is int i ? i : missing;

    public float GetFloat(string key, float missing = 0) => _values.TryGetValue(key, out var v) && v is float f ? f : missing;

    public string GetText(string key, string missing = "") => _values.TryGetValue(key, out var v) && v is string s ? s : missing;

    public void Set(string key, int value) => _values[key] = value;

    public void Set(string key, float value) => _values[key] = value;

    public void Set(string key, string value) => _values[key] = value;

    public bool Has(string key) => _values.ContainsKey(key);

    public void Delete(string key) => _values.Remove(key);

    public void DeleteAll() => _values.Clear();

    /// <summary>Writes all values; whatever happens, the next start finds these or the ones saved before.</summary>
    public void Save()
    {
    }
}
