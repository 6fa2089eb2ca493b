/// <content>The levels that give something or introduce it.</content>
public sealed partial class TripleGameData
{
    /// <summary>The level that introduces each booster, from the first to the last.</summary>
    public static readonly IReadOnlyDictionary<propsType, int> BoosterUnlockLevels = new OrderedDictionary<propsType, int>
    {
        [propsType.hitOne] = 9,
        [propsType.hitCross] = 14,
        [propsType.linePre] = 19,
        [propsType.windMillPre] = 24,
        [propsType.doubleMissilePre] = 28,
        [propsType.glove] = 33,
        [propsType.reset] = 38,
    };

    /// <summary>The levels with a gift: those that introduce a booster.</summary>
    public static readonly int[] GiftLevelList = [.. BoosterUnlockLevels.Values];

    /// <summary>The gift of each of these levels.</summary>
    public static readonly propsType[] GiftLevelList_Item = [.. BoosterUnlockLevels.Keys];

    /// <summary>How many boosters each of these gifts holds.</summary>
    public static readonly int[] GiftLevelList_Item_Num = [3, 3, 3, 3, 3, 3, 3];

    /// <summary>The levels before which a hint points at the boosters to start with.</summary>
    public static readonly int[] BeginBoosterHintLevels = [.. LessonScripts.OnMap.Keys];

    /// <summary>The level that gives coins.</summary>
    public const int GiftCoinLevelList = 3;

    public static bool IsShowGiftEffect(int level) => level == GiftCoinLevelList || GiftLevelList.Contains(level);
}
