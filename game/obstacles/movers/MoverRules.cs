using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>What a level must not do with snails and the squirrel.</summary>
static class MoverRules
{
    [ElementRule(itemType.JUMPER)]
    static string? CheckSnail(PlacedElement snail)
    {
        var lines = snail.Level.jumpLineDict;
        var line = snail.Value == ExValueUtil.Absent ? lines.Values.FirstOrDefault(cells => cells.Contains(KeyOf(snail))) : lines.GetValueOrDefault(snail.Value);
        return LeadsHome(snail, line, itemType.JUMPEREND) ? null : "a snail does not stand on the first cell of a line that ends at its home";
    }

    [ElementRule(itemType.DOG)]
    static string? CheckSquirrel(PlacedElement squirrel)
    {
        if (KeyOf(PlacedElement.All(squirrel.Level).First(element => element.Record.itemType == itemType.DOG)) != KeyOf(squirrel))
            return "stands a second squirrel";
        return LeadsHome(squirrel, squirrel.Level.jumpLineDict.GetValueOrDefault(GameDefine.DOG_INDEX), itemType.DOGEND)
            ? null
            : $"a squirrel does not stand on the first cell of a line {GameDefine.DOG_INDEX} that ends at its home";
    }

    static int KeyOf(PlacedElement element) => Utils.Coordinate2Int(element.Column, element.Row);

    static bool LeadsHome(PlacedElement mover, List<int>? line, itemType home) =>
        line is [var first, .., var last] && first == KeyOf(mover) && Utils.Int2Coordinate(last) is var (c, r)
        && mover.Level.GetItemConfigInGird(itemDataType.middileJewel, c, r)?.itemType == home;
}
