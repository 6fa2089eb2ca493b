namespace VoZurovaRevevo.Triple;

/// <content>The groups of soil, which break together.</content>
public sealed partial class EleManager
{
    /// <summary>The pieces of each group, by its index.</summary>
    public Dictionary<int, List<EleSoil>> soilDict { get; } = [];

    public List<EleSoil>? GetSoil(int index) => soilDict.GetValueOrDefault(index);

    /// <summary>A copy of a group, by cell key.</summary>
    public Dictionary<int, EleSoil>? GetSoilDict(int index)
    {
        if (GetSoil(index) is not { } group)
            return null;
        var cells = new Dictionary<int, EleSoil>();
        foreach (var soil in group)
            cells.TryAdd(Utils.Coordinate2Int(soil.column, soil.row), soil);
        return cells;
    }

    /// <summary>Takes the pieces on the eight cells around one out of such a copy.</summary>
    public List<EleSoil> GetNeighborSoilDict(Dictionary<int, EleSoil>? soidDict, int col, int row)
    {
        var around = new List<EleSoil>();
        foreach (var (dx, dy) in GameDefine.NEIGHBOR_OFFSET_9)
            if (soidDict is not null && soidDict.Remove(Utils.Coordinate2Int(col + dx, row + dy), out var soil))
                around.Add(soil);
        return around;
    }

    public void RemoveSoilByIndex(int index) => soilDict.Remove(index);

    void AddSoil(Block block)
    {
        if (block is not EleSoil { itemConfig.dynamicValue: EleSoilDynamicInfo settings } soil)
            return;
        soilDict.TryAdd(settings.index, []);
        soilDict[settings.index].Add(soil);
    }
}
