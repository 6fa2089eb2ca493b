using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The element catalogue has what the code asks for by id, and each element is complete.</summary>
public sealed class ItemConfigRule : TableRule<ItemConfigFlatBuf>
{
    /// <summary>The ids that stand in the code, with what each must be.</summary>
    static readonly (int Id, itemDataType Layer, itemType Type, int Lev)[] Fixed =
    [
        (GameDefine.HOLE_ID, itemDataType.fixBackground, itemType.NONE, (int)cellType.NONE),
        (GameDefine.ORDINARY_CELL_ID, itemDataType.fixBackground, itemType.NONE, (int)cellType.HAS_ITEM),
        (10, itemDataType.middileJewel, itemType.RED_JEWEL, 0), (11, itemDataType.middileJewel, itemType.GREEN_JEWEL, 0),
        (12, itemDataType.middileJewel, itemType.BLUE_JEWEL, 0), (13, itemDataType.middileJewel, itemType.PINK_JEWEL, 0),
        (14, itemDataType.middileJewel, itemType.YELLOW_JEWEL, 0), (15, itemDataType.middileJewel, itemType.ORANGE_JEWEL, 0),
        (GameDefine.RANDOM_JEWEL_ID, itemDataType.middileJewel, itemType.RANDOM_COLOR, 0),
        (100, itemDataType.middileJewel, itemType.WIND_MILL, (int)powerUpType.WIND_MILL),
        (103, itemDataType.middileJewel, itemType.LILIPAD, 0), (104, itemDataType.middileJewel, itemType.LILIPAD, 1),
        (1850, itemDataType.middileJewel, itemType.LILIPAD, 2), (128, itemDataType.middileJewel, itemType.DRAGON, 0),
        (107, itemDataType.bottomJewel, itemType.ICE, 1), (108, itemDataType.bottomJewel, itemType.ICE, 2), (109, itemDataType.bottomJewel, itemType.ICE, 3),
        (131, itemDataType.drop, itemType.TELEPORTER, 0), (132, itemDataType.drop, itemType.TELEPORTER, 1),
        (110, itemDataType.middileJewel, itemType.WALL, 1), (113, itemDataType.middileJewel, itemType.MINE, 0),
        (115, itemDataType.middileJewel, itemType.BIG_WALL, 2), (117, itemDataType.middileJewel, itemType.BIG_MINE, 0),
        (150, itemDataType.topJewel, itemType.CLOUND, 0), (152, itemDataType.topJewel, itemType.CHAIN, 0),
        (140, itemDataType.middileJewel, itemType.CASE, 0), (148, itemDataType.middileJewel, itemType.FIRE, 0),
        (220, itemDataType.jewelDecorate, itemType.ICESHELL, 0), (221, itemDataType.jewelDecorate, itemType.ICESHELL, 1),
        (301, itemDataType.middileJewel, itemType.SNAKE, 0), (302, itemDataType.middileJewel, itemType.SNAKE, 0),
        (GameDefine.JUMPITEMID_DEFAULT, itemDataType.jumperline, itemType.JUMPLINE, 1),
        (GameDefine.GRAVITY_DOWN_ID, itemDataType.gravity, itemType.GRAVITY, (int)eleDir.down),
        (GameDefine.SPAWNER_ID, itemDataType.drop, itemType.SPAWN, 0), (GameDefine.BELT_DOWN_ID, itemDataType.conveyor, itemType.CONVEYOR, 0),
        (GameDefine.TELEPORTER_ENTRANCE_ID, itemDataType.trans, itemType.TELEPORTER, 0),
        (GameDefine.TELEPORTER_EXIT_ID, itemDataType.trans, itemType.TELEPORTER, 1),
        (GameDefine.SEWAGE_ID, itemDataType.bottomJewel, itemType.SEWAGE, 0),
        (1880, itemDataType.middileJewel, itemType.BIG_WINDMILL, 0), (1881, itemDataType.middileJewel, itemType.BIG_WINDMILL, 0),
        (2000, itemDataType.middileJewel, itemType.GLUTTONOUS_SNAK, 0), (2002, itemDataType.middileJewel, itemType.GLUTTONOUS_SNAK, 0),
    ];

    protected override IEnumerable<(int Row, string Sentence)> Check(List<ItemConfigFlatBuf> rows)
    {
        var ids = rows.Select(row => row.ID).ToHashSet();
        var pictures = World.Current.Get<Pictures>().Names;
        return Missing(Fixed.Select(element => element.Id), ids, "the element")
            .Concat(Missing(Enum.GetValues<TargetType>().Skip(1).Select(type => GameDefine.TARGET_ID_OFFSET + (int)type), ids, "the target"))
            .Concat(rows.Index().Select(row => (row.Index, Fault(row.Item))).Where(row => row.Item2 is not null).Select(row => (row.Index, row.Item2!)))
            .Concat(Twice(rows))
            .Concat(Colourless(rows));

        string? Fault(ItemConfigFlatBuf row)
        {
            var (layer, type) = ((itemDataType)row.DataType, (itemType)row.ItemType);
            if (row.Icon is not null && !pictures.Contains(row.Icon))
                return $"there is no picture '{row.Icon}'";
            if (Fixed.FirstOrDefault(element => element.Id == row.ID) is { Id: > 0 } known && (known.Layer, known.Type, known.Lev) != (layer, type, row.Lev))
                return $"the code takes {row.ID} for {known.Type} {known.Lev} in the layer {known.Layer}";
            if (layer == itemDataType.target)
                return row.ID != GameDefine.TARGET_ID_OFFSET + row.ItemType ? $"the target {row.ID} is of another kind"
                    : Enum.IsDefined((powerUpType)row.Lev) ? "a target needs a Lev that no jewel has, or it is taken for one" : null;
            if (type == itemType.CIRRUS && row.IsBlock != 1)
                return "a chain on a crate needs IsBlock, or it never holds on";
            if (type == itemType.BOSS && row.PlaceHolder != 1 && !ids.Contains(row.ID + 1))
                return $"the other cells of a boss hold the element {row.ID + 1}, which is missing";
            if (row.PlaceHolder != 1 && ItemConfigFactory.CreateItemConf(row.ItemType) is not null && row.Dynamic != 1)
                return $"elements of the kind {type} need Dynamic, or their settings are lost";
            return ItemConfigsLoader.ParseGirds(row.OffsetID) is { } cells && cells.Any(cell => !ids.Contains(cell.Id))
                ? "OffsetID names an element that does not exist" : null;
        }
    }

    static IEnumerable<(int Row, string Sentence)> Twice(List<ItemConfigFlatBuf> rows) =>
        rows.Index().GroupBy(row => row.Item.ID).SelectMany(same => same.Skip(1)).Select(row => (row.Index, $"the id {row.Item.ID} stands there twice"));

    /// <summary>A jewel of a random colour needs one of each colour to become.</summary>
    static IEnumerable<(int Row, string Sentence)> Colourless(List<ItemConfigFlatBuf> rows)
    {
        var jewels = rows.Where(row => row.DataType == (int)itemDataType.middileJewel).Select(row => (row.ItemType, row.Lev, row.ExterndValue)).ToHashSet();
        foreach (var (index, row) in rows.Index())
        {
            if (row.DataType != (int)itemDataType.middileJewel || row.ItemType != (int)itemType.RANDOM_COLOR)
                continue;
            for (var color = itemType.RED_JEWEL; color <= itemType.ORANGE_JEWEL; color++)
                if (!jewels.Contains(((int)color, row.Lev, row.ExterndValue)))
                    yield return (index, $"there is no {GameEnumFunc.GetStrByItemType(color)} jewel with the same Lev and ExterndValue");
        }
    }
}
