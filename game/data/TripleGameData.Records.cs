/// <content>The records of boosters in the store and in save texts.</content>
public sealed partial class TripleGameData
{
    const int NotStored = -1;
    const string NoDate = "0";

    public void ReadPropsDataFromPrefs()
    {
        foreach (var prop in propsDict.Values)
        {
            if (IsOwnedByAll(prop.propsType))
            {
                prop.count = 1;
                continue;
            }

            prop.count = PrefsWrap.GetInt(prop.GetCountSaveKey());
            prop.lastTimeSec = PrefsWrap.GetInt(prop.GetLastTimeSaveKey(), NotStored);
            if (prop.lastTimeSec != NotStored)
                continue;
            prop.lastTimeSec = SecondsUntil(PrefsWrap.GetString(prop.GetTimeSaveKey(), NoDate));
            prop.IsFromDate = true;
            PrefsWrap.SetInt(prop.GetLastTimeSaveKey(), prop.lastTimeSec);
        }
    }

    /// <summary>Takes the records from a save text; what it lacks, or has in another form, stays as it is.</summary>
    public void ReadPropsDataFromDict(IDictionary<string, object> dict)
    {
        foreach (var prop in propsDict.Values)
        {
            if (IsOwnedByAll(prop.propsType) || prop.propsType is propsType.headIcon2 or propsType.headFrame2)
            {
                prop.count = 1;
                continue;
            }

            if (dict.TryGetValue(prop.GetCountSaveKey(), out var count))
                prop.count = WholeNumber(count) ?? prop.count;
            if (dict.TryGetValue(prop.GetLastTimeSaveKey(), out var seconds))
            {
                prop.lastTimeSec = WholeNumber(seconds) ?? prop.lastTimeSec;
            }
            else if (dict.TryGetValue(prop.GetTimeSaveKey(), out var date))
            {
                prop.lastTimeSec = SecondsUntil(date as string ?? NoDate);
                dict[prop.GetLastTimeSaveKey()] = prop.GetTimeSaveValue();
            }
        }
    }

    /// <summary>Takes all boosters away, in memory: what is stored stays until it is written again.</summary>
    public void ResetPropsData()
    {
        foreach (var prop in propsDict.Values)
        {
            prop.count = 0;
            prop.lastTimeSec = 0;
        }
    }

    /// <summary>Adds the records to the save text.</summary>
    public void AddPropsInfoToDict(IDictionary<string, object> dict)
    {
        foreach (var prop in propsDict.Values)
        {
            dict[prop.GetCountSaveKey()] = prop.GetCountSaveValue();
            dict[prop.GetLastTimeSaveKey()] = prop.GetTimeSaveValue();
        }
    }

    /// <summary>A count or a time out of a save text, which no player can have below 0.</summary>
    static int? WholeNumber(object value) => (value as int? ?? ZtUtil.StrToInteger(value as string, -1)) is var number and >= 0 ? number : null;

    static int SecondsUntil(string date) =>
        date != NoDate && EngineCommonFun.ParseDateTime(date, out var end)
            ? (int)Math.Clamp((end - World.Current.Clock.Local).TotalSeconds, 0, int.MaxValue)
            : 0;
}
