namespace VoZurovaRevevo.Triple;

/// <summary>What a belt can't carry.</summary>
static class BeltRule
{
    /// <summary>Whether an obstacle of several cells stands on one of these cells, so that their belt does not run.</summary>
    public static bool IsJammed(Level level, IEnumerable<ConveyorInfo> cells) =>
        cells.Any(cell => level.GetMiddleBlockAtLocation(cell.col, cell.row)?.itemConfig is { } record && IsBig(record));

    static bool IsBig(N_ItemConfig record) => record.itemType is itemType.SNAKE or itemType.GLUTTONOUS_SNAK || record.isPlaceHolder || record.GetNeedsGirds().Length > 1;

    [ElementRule(itemType.CONVEYOR)]
    static string? Check(PlacedElement belt)
    {
        var load = belt.In(itemDataType.middileJewel) switch
        {
            { itemType: itemType.JUMPER or itemType.DOG } => "a snail or squirrel",
            { itemType: itemType.SOIL } => "soil",
            { itemType: itemType.PUZZLE } => "a piece of a puzzle",
            { } record when IsBig(record) => "an obstacle of several cells",
            _ when belt.Level.jumpLineDict.Values.Any(line => line.Contains(Utils.Coordinate2Int(belt.Column, belt.Row))) => "the line of a snail or squirrel",
            _ => null,
        };
        return load is null ? null : $"a belt lies under {load}";
    }
}
