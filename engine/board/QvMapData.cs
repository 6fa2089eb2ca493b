namespace VoZurovaRevevo;

/// <summary>The state of the level in play.</summary>
public sealed class QvMapData : Singleton<QvMapData>
{
    const string MaxLevelKey = "max_level_key";

    /// <summary>The last level of the game.</summary>
    public int maxLevel { get; private set; }

    /// <summary>Sets and stores the last level of the game.</summary>
    public void SetMaxLevel(int level)
    {
        maxLevel = level;
        PrefsWrap.SetInt(MaxLevelKey, level);
        PrefsWrap.Save();
    }
}
