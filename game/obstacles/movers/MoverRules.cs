namespace VoZurovaRevevo.Triple;

/// <summary>What a level must not do with snails and the squirrel.</summary>
static class MoverRules
{
    [ElementRule(itemType.JUMPER)]
    static string? CheckSnail(PlacedElement snail)
    {
        var lines = snail.Level.jumpLineDict;
        var line = snail.Value == ExValueUtil.Absent ? lines.Values.FirstOrDefault(cells => cells.Contains(KeyOf(snail))) : lines.GetValueOrDefault(snail.Value);
        return !LeadsHome(snail, line, itemType.JUMPEREND) ? "a snail does not stand on the first cell of a line that ends at its home" : CheckScreen(snail, line!);
    }

    [ElementRule(itemType.DOG)]
    static string? CheckSquirrel(PlacedElement squirrel)
    {
        if (KeyOf(PlacedElement.All(squirrel.Level).First(element => element.Record.itemType == itemType.DOG)) != KeyOf(squirrel))
            return "stands a second squirrel";
        var line = squirrel.Level.jumpLineDict.GetValueOrDefault(GameDefine.DOG_INDEX);
        return !LeadsHome(squirrel, line, itemType.DOGEND)
            ? $"a squirrel does not stand on the first cell of a line {GameDefine.DOG_INDEX} that ends at its home"
            : CheckScreen(squirrel, line!);
    }

    /// <summary>A mover never leaves the screen that is shown, and would stay behind when the next one comes.</summary>
    static string? CheckScreen(PlacedElement mover, List<int> line)
    {
        var screens = mover.Level.mulDisplayInfo;
        var rows = line.ConvertAll(cell => Utils.Int2Coordinate(cell).row);
        return screens.Count == 0 || screens.Exists(screen => rows.TrueForAll(row => row >= screen.bottom && row <= screen.top))
            ? null
            : "a line leads from one screen to another";
    }

    static int KeyOf(PlacedElement element) => Utils.Coordinate2Int(element.Column, element.Row);

    static bool LeadsHome(PlacedElement mover, List<int>? line, itemType home) =>
        line is [var first, .., var last] && first == KeyOf(mover) && Utils.Int2Coordinate(last) is var (c, r)
        && mover.Level.GetItemConfigInGird(itemDataType.middileJewel, c, r)?.itemType == home;
}
