/// <summary>The gifts that lie on the road. Each is given once, as soon as the map sees that its level is reached.</summary>
public static class LevelGifts
{
    const int Coins = 100;

    /// <summary>In the order of their bits in <see cref="TripleEngineData.LevelGiftsTaken"/>, which is stored.</summary>
    static IEnumerable<(int Level, GameItemConf Award)> All => TripleGameData.GiftLevelList
        .Select((level, i) => (level, new GameItemConf((int)TripleGameData.GiftLevelList_Item[i], TripleGameData.GiftLevelList_Item_Num[i], 0)))
        .Prepend((TripleGameData.GiftCoinLevelList, new GameItemConf((int)propsType.gold, Coins, 0)));

    /// <summary>The marks of a player who has all gifts up to a level.</summary>
    public static int MarksUpTo(int level) => All.Select((gift, bit) => gift.Level <= level ? 1 << bit : 0).Sum();

    /// <summary>Answers what it gave, for the chest.</summary>
    public static List<GameItemConf> GrantDue()
    {
        var player = TripleEngineData.instance;
        var due = MarksUpTo(player.openedLevel) & ~player.LevelGiftsTaken;
        var awards = All.Where((_, bit) => (due & (1 << bit)) != 0).Select(gift => gift.Award);
        return Rewards.Grant(awards, OutputType.none, mark: () => player.LevelGiftsTaken |= due, onlyIf: () => due != 0, CounterUpdate.AfterShow);
    }
}
