/// <summary>Holds the data of each festival, by the id of its switch.</summary>
public sealed class FestivalDataMan : IEventData
{
    readonly Dictionary<int, FestivalData> _festivalDataDict = ConfigManager.Instance.switchConfMan.GetFestivalInfo()
        .ToDictionary(static row => row.ActivityID, static row => new FestivalData(row.ActivityID, row.ConfFile ?? ""));

    public FestivalData? GetFestivalData(int id) => _festivalDataDict.GetValueOrDefault(id);

    public void Init() => ForEach(static festival => festival.Init());

    public void DateToSaveDict(IDictionary<string, object> dict) => ForEach(festival => festival.InfoToDict(dict));

    public void SaveDictToData(IDictionary<string, object> dict) => ForEach(festival => festival.DictToInfo(dict));

    /// <summary>For a new game. The end of a period resets one festival alone.</summary>
    public void Reset() => ForEach(static festival => festival.ResetForNewGame());

    void IEventData.InfoToDict(IDictionary<string, object> dict) => DateToSaveDict(dict);

    void IEventData.DictToInfo(IDictionary<string, object> dict) => SaveDictToData(dict);

    void ForEach(Action<IEventData> operation)
    {
        foreach (var festival in _festivalDataDict.Values)
            operation(festival);
    }
}
