using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>The contents of the cells at the start.</content>
public sealed partial class LevelData
{
    /// <summary>The layers whose elements are made with the cell, in this order.</summary>
    static readonly itemDataType[] CellLayers = [itemDataType.topJewel, itemDataType.middileJewel, itemDataType.bottomJewel];

    /// <summary>What a cell starts with; jewels of a random colour have got one that makes no match.</summary>
    public LevelCell Create(int c, int r)
    {
        var items = new List<ItemCreateInfo>(CellLayers.Length);
        foreach (var layer in CellLayers)
            if (config.GetItemConfigInGird(layer, c, r) is { } record && Resolve(record, c, r) is { } known)
                items.Add(new ItemCreateInfo(known, GetExValue(c, r, layer, 1)));
        return new LevelCell(c, r, items);
    }

    static N_ItemConfig? Resolve(N_ItemConfig record, int c, int r)
    {
        if (record.itemType != itemType.RANDOM_COLOR)
            return record;
        var color = QvMapDataDelegate.Instance.GameManager_GetRandomColorInConfigWithoutTriple(c, r, true);
        return N_ItemConfigs.Instance.GetJewel(color, record.lev, record.externdValue);
    }
}
