using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>Puts the contents of the cell on the board.</content>
public sealed partial class LevelCell
{
    /// <summary>The obstacles of the cell, each with the cells that it takes.</summary>
    public List<(Block Block, List<QvVector2Int> Cells)> blockInfo { get; } = [];

    public Qv_Jewel? jewel { get; private set; }

    public bool isDragon() => jewel is { IsFruit: true };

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
        Block? chain = null, obstacle = null;
        var thickness = 0;
        foreach (var (record, dynamicV1) in items)
        {
            var made = Item.CreateInstance(record, dynamicV1, autoTest: autoTest);
            made.Diaplay(col, row);
            if (record.dataType == itemDataType.middileJewel)
                (jewel, obstacle) = (made.jewel, made.block);
            if (record.itemType == itemType.CIRRUS)
                (chain, thickness) = (made.block, record.lev);
            else if (made.block is { } block)
                blockInfo.Add((block, made.blockPosList));
        }

        if (chain is null)
            return;
        if (obstacle is { itemConfig: { } host } && CirrusRule.CanCarry(host))
            obstacle.AddCirrus(chain, thickness);
        // Whatever did not take it leaves it without a place.
        if (chain.Object.Parent is null)
            chain.Object.Destroy();
    }
}
