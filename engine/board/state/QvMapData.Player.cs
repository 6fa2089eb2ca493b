namespace VoZurovaRevevo.Triple;

/// <content>What the game around the level tells the board.</content>
public sealed partial class QvMapData
{
    /// <summary>The boosters that the player took along; 1 when chosen.</summary>
    public int beginChooseOne { get; set; }

    /// <inheritdoc cref="beginChooseOne"/>
    public int beginChooseTwo { get; set; }

    /// <inheritdoc cref="beginChooseOne"/>
    public int beginChooseThree { get; set; }

    /// <summary>Whether a video gave double missiles.</summary>
    public bool haveAdDoubleMissile { get; set; }

    public bool isDoubleMissile => QvMapDataDelegate.Instance.IsDoubleMissile();

    public bool isShowBannerInLevel { get; set; }

    /// <summary>Whether what missions collect counts twice.</summary>
    public bool doubleCollectItem { get; set; }

    /// <summary>Whether jewels carry something for a mission.</summary>
    public bool canCollectJewelItem { get; set; }

    /// <summary>Whether making special pieces counts for a mission.</summary>
    public bool canMakePowerUpItem { get; set; }

    /// <summary>Whether the level editor runs the level.</summary>
    public bool isLevelTool { get; set; }

    /// <summary>The last level of the game.</summary>
    public int maxLevel { get; private set; }

    /// <summary>The last level as it was stored, or -1.</summary>
    public int GetSavedMaxLevel() => PrefsWrap.GetInt(Configure.MAX_LEVEL_KEY, -1);

    /// <summary>Sets and stores the last level of the game.</summary>
    public void SetMaxLevel(int level)
    {
        maxLevel = level;
        PrefsWrap.SetInt(Configure.MAX_LEVEL_KEY, level);
        PrefsWrap.Save();
    }
}
