namespace VoZurovaRevevo.Triple;

/// <summary>A piece in the table of a spawner.</summary>
public sealed class SpawnEle(SpawnEleConfig config, int prob)
{
    /// <summary>The chance in percent.</summary>
    public int prob { get; } = prob;

    /// <summary>What the catalogue says about the piece, if it knows it.</summary>
    public N_ItemConfig? itemConfig { get; } = N_ItemConfigs.Instance.GetItemConfig(config.itemID);

    public int iceShellLevel => config.iceSellLevel;

    /// <summary>Whether it takes part in the next draw.</summary>
    public bool visible { get; set; } = true;

    /// <summary>Whether the board and the game may have more of its kind.</summary>
    public bool IsWithinLimits()
    {
        if (itemConfig is not { } record)
            return true;
        return !(config.gameLimit > 0 && ItemStatistics.GetCountInGame(record.itemType, record.lev) >= config.gameLimit)
            && !(config.mapLimit > 0 && ItemStatistics.GetCountInMap(record.itemType, record.lev) >= config.mapLimit);
    }
}
