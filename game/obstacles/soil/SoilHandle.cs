namespace VoZurovaRevevo.Triple;

/// <summary>Draws a border around each group of soil.</summary>
public sealed class SoilHandle : Singleton<SoilHandle>
{
    /// <summary>The pieces of a border belong to the soil beside them, and go with it.</summary>
    public void CreateSoilBorder(Dictionary<int, List<EleSoil>> soilDict)
    {
        foreach (var group in soilDict.Values)
            new BorderDisplay().Create(group);
    }

    /// <summary>The cells of each group in a level's file, column by column.</summary>
    public Dictionary<int, List<QvVector2Int>> GetSoilNodeInfo(N_LevelConfig levelConfig) => (
        from c in Enumerable.Range(0, levelConfig.col)
        from r in Enumerable.Range(0, levelConfig.row)
        let settings = levelConfig.GetItemConfigInGird(itemDataType.middileJewel, c, r)?.dynamicValue as EleSoilDynamicInfo
        where settings is not null
        group new QvVector2Int(c, r) by settings.index).ToDictionary(cells => cells.Key, cells => cells.ToList());
}
