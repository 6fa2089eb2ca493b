using static VoZurovaRevevo.GameEnum;

/// <content>The levels that give something or introduce it.</content>
public sealed partial class TripleGameData
{
    /// <summary>The levels with a gift: those that introduce a booster.</summary>
    public static readonly int[] GiftLevelList = [9, 14, 19, 24, 28, 33, 38];

    /// <summary>The gift of each of these levels.</summary>
    public static readonly propsType[] GiftLevelList_Item =
    [
        propsType.hitOne, propsType.hitCross, propsType.linePre, propsType.windMillPre, propsType.doubleMissilePre, propsType.glove,
        propsType.reset,
    ];

    /// <summary>How many of it there are.</summary>
    public static readonly int[] GiftLevelList_Item_Num = [3, 3, 3, 3, 3, 3, 3];

    /// <summary>The levels before which a hint points at the boosters to start with.</summary>
    public static readonly int[] BeginBoosterHintLevels = [19, 24, 28];

    /// <summary>The level that gives coins.</summary>
    public const int GiftCoinLevelList = 3;

    public static bool IsShowGiftEffect(int level) => level == GiftCoinLevelList || GiftLevelList.Contains(level);
}
