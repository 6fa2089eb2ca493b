namespace VoZurovaRevevo.Triple;

/// <summary>One award: an item, how many of it, and for how many minutes it lasts.</summary>
public sealed class GameItemConf
{
    const int LastPlainItem = 10000;
    const int CoinRange = 10000;

    public GameItemConf()
    {
    }

    public GameItemConf(int id, int num, int minute)
    {
        this.id = id;
        this.num = num;
        this.minute = minute;
    }

    public int id { get; set; }

    /// <summary>The amount; for a random number of coins its range, written low x 10000 + high.</summary>
    public int num { get; set; }

    public int minute { get; set; }

    /// <summary>Such an award is neither given nor shown.</summary>
    public bool IsEmpty => num == 0 && minute <= 0;

    public bool IsGiftPack() => id > LastPlainItem;

    /// <summary>The award itself, or for a random number of coins a new award of as many as were drawn.</summary>
    public static GameItemConf CreateRandomCoinItem(GameItemConf award) => award.id == (int)GameEnum.propsType.randomGold
        ? new GameItemConf((int)GameEnum.propsType.gold, World.Current.Random.Range(award.num / CoinRange, award.num % CoinRange), 0)
        : award;

    /// <summary>Adds an award to those of its item in the list: a count to counts, minutes to minutes.</summary>
    /// <remarks>What finds no partner joins the list as a copy, so that the tables' own awards never grow.</remarks>
    public static void MergeGameItemConf(List<GameItemConf> list, GameItemConf award)
    {
        award = CreateRandomCoinItem(award);
        var (count, minutes) = (award.num, award.minute);
        foreach (var known in list)
        {
            if (known.id != award.id)
                continue;
            if (award.num > 0 && known.num > 0)
            {
                known.num += award.num;
                count = 0;
            }

            if (award.minute > 0 && known.minute > 0)
            {
                known.minute += award.minute;
                minutes = 0;
            }
        }

        var untouched = count == award.num && minutes == award.minute;
        if (untouched || count > 0 || minutes > 0)
            list.Add(new GameItemConf(award.id, count, minutes));
    }

    /// <summary>Merges the awards of the second list into the first, and returns the first.</summary>
    public static List<GameItemConf> MergeGameItemConf(List<GameItemConf> list, List<GameItemConf> awards)
    {
        foreach (var award in awards)
            MergeGameItemConf(list, award);
        return list;
    }
}
