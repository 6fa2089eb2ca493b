namespace VoZurovaRevevo.Triple;

/// <summary>A cirrus is in no grid: it is hit only if what it lies on passes hits to it.</summary>
static class CirrusRule
{
    public static bool CanCarry(N_ItemConfig host) => !host.isPlaceHolder && !StaysBare(host) && (GameEnumFunc.IsJewelCase(host.itemType, (powerUpType)host.lev) || host.itemType
        is itemType.CASE or itemType.WALL or itemType.MINE or itemType.BIG_WALL or itemType.BIG_MINE or itemType.SKULL or itemType.SLIME
        or itemType.BIRDCAGE or itemType.CROWN or itemType.PEARL or itemType.GIFT_BOX or itemType.MAGIC_BOX or itemType.FIRE
        or itemType.BIG_WINDMILL or itemType.FLOWER or itemType.MOLE or itemType.PUZZLE or itemType.SWITCH);

    /// <summary>Two pieces in the middle column of a picture of nine take no cover.</summary>
    static bool StaysBare(N_ItemConfig host) => host is { itemType: itemType.PUZZLE, lev: (int)puzzelType.puzzle33, externdValue: 4 or 7 };

    [ElementRule(itemType.CIRRUS)]
    static string? Check(PlacedElement cirrus) =>
        cirrus.In(itemDataType.middileJewel) is { } host && CanCarry(host) ? null : "a cirrus lies on nothing that passes hits to it";
}
