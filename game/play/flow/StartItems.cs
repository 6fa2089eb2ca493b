using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Writes what the player brings into the coming level: whoever chooses, gives or spends it does so here. The player's data holds it.</summary>
static class StartItems
{
    static TripleEngineData Player => TripleEngineData.instance;

    /// <summary>Nothing is brought, unless the window before the level chooses something.</summary>
    public static void Clear()
    {
        Player.beginChooseOne = Player.beginChooseTwo = Player.beginChooseThree = Player.beginAdItem = 0;
        Player.haveAdDoubleMissile = Player.showChoosedItem = false;
    }

    /// <summary>Takes a booster along, or leaves it. The reports name only those that cost something.</summary>
    public static void Choose(propsType booster, bool isTaken, bool isFree = false, bool isTimed = false)
    {
        var taken = isTaken ? 1 : 0;
        switch (booster)
        {
            case propsType.linePre:
                (Player.beginChooseOne, Player.PreItem1Free, Player.PreItem1LimitedTime) = (taken, isFree, isTimed);
                break;
            case propsType.doubleMissilePre:
                (Player.beginChooseTwo, Player.PreItem2Free, Player.PreItem2LimitedTime) = (taken, isFree, isTimed);
                break;
            case propsType.windMillPre:
                (Player.beginChooseThree, Player.PreItem3Free, Player.PreItem3LimitedTime) = (taken, isFree, isTimed);
                break;
        }
    }

    /// <summary>A video has given an item.</summary>
    public static void Give(propsType item)
    {
        (Player.beginAdItem, Player.beginAdItemId) = (1, item);
        Player.haveAdDoubleMissile |= item == propsType.doubleMissilePre && !FireBaseABVersion.HasStartItemsB;
    }

    /// <summary>They are on their way to the board, and don't come a second time.</summary>
    public static void Send()
    {
        Player.haveAdDoubleMissile |= Player is { beginAdItem: 1, beginAdItemId: propsType.doubleMissilePre };
        (Player.beginAdItem, Player.beginAdItemId) = (0, propsType.none);
        Player.showChoosedItem = true;
    }

    /// <summary>They are paid for. The twin rockets stay chosen: they act for the whole level.</summary>
    public static void Spend() => Player.beginChooseOne = Player.beginChooseThree = 0;
}
