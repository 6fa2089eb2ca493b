namespace VoZurovaRevevo.Triple;

/// <summary>Counts the moons that wins bring, and knows which of their awards are taken. Moons are never spent.</summary>
public sealed class MoonAwardRuntimeMan
{
    /// <summary>Setting <see cref="moonCount"/> to this has the count read from the store again.</summary>
    public const int NotLoaded = -1;

    const string MOON_GET_SAVEKEY = "MoonGet", MOON_AWARD_GET_SAVEKEY = "MoonAwardGet_{0}";

    public int moonCount
    {
        get => field == NotLoaded ? field = GetMoonGetNum() : field;
        set;
    } = NotLoaded;

    /// <summary>Whether new levels can still lead to an award. The last one of the map brings no moon.</summary>
    public bool HasNextAward => TripleEngineData.instance.openedLevel < QvMapData.Instance.maxLevel
        && Table.GetInfo(Table.GetReachedIdList(moonCount).Count) is not null;

    static MoonAwardConfMan Table => ConfigManager.Instance.moonAwardConfMan;

    public int GetMoonGetNum() => PrefsWrap.GetInt(MOON_GET_SAVEKEY);

    public void SetMoonGetNum(int n) => Store(MOON_GET_SAVEKEY, n);

    public void AddMoonGetNum(int i) => SetMoonGetNum(moonCount += i);

    /// <param name="index">The id of a step, not its place in the table.</param>
    /// <param name="got">1 for taken.</param>
    public void SetMoonGetAward(int index, int got) => Store(AwardKey(index), got);

    public bool GetMoonGetAward(int index) => PrefsWrap.GetInt(AwardKey(index)) == 1;

    /// <summary>The awards that are reached and not taken.</summary>
    public int AwardCountNotGet() => Table.GetReachedIdList(moonCount).Count(id => !GetMoonGetAward(id));

    /// <summary>All that these awards hold, with equal things summed. The ids of the awards are added to <paramref name="indexList"/>.</summary>
    public List<GameItemConf> GetUnGotAwardList(ref List<int> indexList)
    {
        var awards = new List<GameItemConf>();
        foreach (var step in Table.GetReachedMoonAwardList(moonCount).Where(step => !GetMoonGetAward(step.id)))
        {
            GameItemConf.MergeGameItemConf(awards, step.awardItemList);
            indexList.Add(step.id);
        }

        return awards;
    }

    static string AwardKey(int id) => string.Format(MOON_AWARD_GET_SAVEKEY, id);

    static void Store(string key, int value)
    {
        PrefsWrap.SetInt(key, value);
        PrefsWrap.Save();
    }
}
