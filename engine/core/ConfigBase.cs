namespace VoZurovaRevevo.Core;

/// <summary>Numbers and texts by key.</summary>
public abstract class ConfigBase
{
    const float Missing = -1;

    readonly Dictionary<string, float> _configDict = [];
    readonly Dictionary<string, string> _configStrDict = [];

    public IReadOnlyDictionary<string, float> configDict => _configDict;

    public IReadOnlyDictionary<string, string> configStrDict => _configStrDict;

    /// <summary>Sets a number; without <paramref name="modify"/> the first one of a key stays.</summary>
    public void Add(string key, float value, bool modify)
    {
        if (modify)
            _configDict[key] = value;
        else if (!_configDict.TryAdd(key, value))
            DebugWrap.LogError("Mul config key " + key);
    }

    public void Add(string key, string value) => _configStrDict[key] = value;

    /// <summary>The number of that key, or -1 and an error in the log.</summary>
    public float Get(string key)
    {
        if (_configDict.TryGetValue(key, out var value))
            return value;
        DebugWrap.LogError("Can not find " + key);
        return Missing;
    }

    /// <summary>The number of that key without its fraction.</summary>
    public int GetInt(string key) => (int)Get(key);

    public string GetStr(string key)
    {
        if (_configStrDict.TryGetValue(key, out var value))
            return value;
        DebugWrap.LogError("Can not find " + key);
        return "";
    }
}
