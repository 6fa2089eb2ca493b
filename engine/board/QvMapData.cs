namespace VoZurovaRevevo.Triple;

/// <summary>The state of the level in play.</summary>
public sealed class QvMapData : Singleton<QvMapData>
{
    /// <summary>The last level of the game.</summary>
    public int maxLevel { get; private set; }

    /// <summary>Sets and stores the last level of the game.</summary>
    public void SetMaxLevel(int level)
    {
        maxLevel = level;
        PrefsWrap.SetInt(Configure.MAX_LEVEL_KEY, level);
        PrefsWrap.Save();
    }
}
