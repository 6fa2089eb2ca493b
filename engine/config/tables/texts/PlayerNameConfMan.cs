using ZintaroEngine;

/// <summary>Offers nicknames to players who have not chosen one.</summary>
public sealed class PlayerNameConfMan : ConfMan<PlayerNameFlatBuf>
{
    const string NoName = "0";

    readonly Dictionary<string, PlayerNameContestInfo> _dailyDict = [];

    /// <summary>Whether there are nicknames in this language.</summary>
    public bool GetInfoPlayerName(string language) => _dailyDict.ContainsKey(language);

    public PlayerNameContestInfo? GetInfo(string language) => _dailyDict.GetValueOrDefault(language);

    protected override void Clear() => _dailyDict.Clear();

    protected override void Add(PlayerNameFlatBuf row, int index) => AddTurtleContestInfo(row);

    void AddTurtleContestInfo(PlayerNameFlatBuf row)
    {
        var languages = PlayerNameFlatBuf.Columns.Names;
        for (var i = 0; i < languages.Length; i++)
        {
            if (row.Name(i) is not { } name || name == NoName)
                continue;
            if (!_dailyDict.TryGetValue(languages[i], out var names))
                _dailyDict.Add(languages[i], names = new PlayerNameContestInfo());
            names.awardItemList.Add(name);
        }
    }
}
