namespace VoZurovaRevevo.Triple;

/// <content>Puts the contents of the cell on the board.</content>
public sealed partial class LevelCell
{
    readonly Dictionary<itemDataType, Item> _itemDict = [];

    /// <summary>The obstacles of the cell, each with the cells that it takes.</summary>
    public List<(Block Block, List<QvVector2Int> Cells)> blockInfo { get; } = [];

    public Qv_Jewel? GetJewel() => _itemDict.GetValueOrDefault(itemDataType.middileJewel)?.jewel;

    public bool isDragon() => GetJewel() is { IsFruit: true };

    /// <summary>Makes a single element during play; null when the catalogue does not know it.</summary>
    public static Item? CreateItem(int itemid, int c, int r, bool autoTest)
    {
        if (N_ItemConfigs.Instance.GetItemConfig(itemid) is not { } known || LevelData.Resolve(known, c, r) is not { } record)
            return null;
        var made = Item.CreateInstance(record, autoTest: autoTest);
        made.Diaplay(c, r);
        return made;
    }

    public void Display(bool autoTest)
    {
        foreach (var (record, dynamicV1) in items)
        {
            var made = _itemDict[record.dataType] = Item.CreateInstance(record, dynamicV1, autoTest: autoTest);
            made.Diaplay(col, row);
            if (record.itemType != itemType.CIRRUS && made.block is { } block)
                blockInfo.Add((block, made.blockPosList));
        }

        ProcessRelation();
    }

    /// <summary>Hangs a cirrus on the obstacle below it.</summary>
    void ProcessRelation()
    {
        if (_itemDict.GetValueOrDefault(itemDataType.topJewel) is not { itemConfig.itemType: itemType.CIRRUS, block: { } cirrus } top)
            return;
        if (_itemDict.GetValueOrDefault(itemDataType.middileJewel)?.block is { itemConfig: { } host } obstacle && CirrusRule.CanCarry(host))
            obstacle.AddCirrus(cirrus, top.itemConfig.lev);
        // A cirrus that no obstacle has taken has no place on the board.
        if (cirrus.Object.Parent is null)
            cirrus.Object.Destroy();
    }
}
