namespace GameEngine;

/// <summary>Reads the <see cref="RemoteConfig"/>. A key keeps the value of its first reading, until <see cref="ReSet"/>.</summary>
public sealed class FireBaseRemoteConfigWarp : Singleton<FireBaseRemoteConfigWarp>
{
    const int NoOverride = -1;

    readonly Dictionary<string, long> _longDict = [];
    readonly Dictionary<string, string> _strDict = [];

    public long GetConfigInt(string key, long defaultValue)
    {
        if (_longDict.TryGetValue(key, out var value))
            return value;
        return RemoteConfig.ReadInteger(RemoteConfig.Instance.GetValue(key), out value) ? _longDict[key] = value : defaultValue;
    }

    public string GetConfigString(string key, string defaultValue)
    {
        if ((_strDict.GetValueOrDefault(key) ?? RemoteConfig.Instance.GetValue(key)) is { } value)
            return _strDict[key] = value;
        DebugWrap.LogWarning($"FireBaseRemoteConfigWarp {key} failed, return default value {defaultValue}. The key has no value.");
        return defaultValue;
    }

    /// <summary>Answers <see cref="FireBaseABVersion.GetABValue"/>. In a build for testers their own values win.</summary>
    public int GetSwitch(string key, int defaultValue)
    {
        if (!SocialManager.current.IsCloudAvailable)
            return 0;
        var remote = (int)GetConfigInt(key, defaultValue);
        if (!GameConfig.Instance.isQA)
            return remote;
        var ofTester = TripleGameData.Instance.ABTEST_DEBUG_REMOTEVALUE.GetValueOrDefault(key, NoOverride);
        return ofTester == NoOverride ? remote : ofTester;
    }

    /// <summary>Forgets the values and asks for them again.</summary>
    public void ReSet()
    {
        _longDict.Clear();
        _strDict.Clear();
        FetchAndActivateAsync();
        DebugWrap.Log("FireBaseRemoteConfigWarp Reset");
    }

    /// <summary>The new values count from the next step.</summary>
    public void FetchAndActivateAsync()
    {
        if (SocialManager.current.IsCloudAvailable)
            World.Current.Threads.Post(RemoteConfig.Instance.FetchAndActivate);
    }
}
