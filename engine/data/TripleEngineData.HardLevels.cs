namespace VoZurovaRevevo.Triple;

/// <content>The hard levels beside the map. No list of them ships, so their windows stay empty and nothing is stored.</content>
public sealed partial class TripleEngineData
{
    const int HardLevelParts = 3;

    readonly List<int> hardLevelShowId = [];

    /// <summary>The <see cref="IsGoToHardLevel"/> of a hard level that is left without a win.</summary>
    public const int OpensHardLevels = 2;

    /// <summary>The groups that the player has seen, by their ids.</summary>
    public HardLevel?[] HardLevelDict { get; } = new HardLevel?[100];

    /// <summary>The group in play; 0 for none.</summary>
    public int HardLevelId { get; set; }

    public string HardLevelName { get; set; } = "";
    public HardLevel? CurHardLevelInfo { get; set; }

    /// <summary>What the map does after a hard level: 1 shows the group's button, 2 opens its window too.</summary>
    public int IsGoToHardLevel { get; set; }

    public bool IsOpenHardLevel { get; set; }
    public bool HardLevelTips { get; set; } = true;
    public bool HardLevelPassed { get; set; }
    public float HardLevelListPosY { get; set; }

    /// <summary>Stores that there is nothing to store; an older version may have left more.</summary>
    public void SaveHardLevelData(bool copy)
    {
        hardLevelData = "";
        if (copy)
            Copy(Configure.hardlevel_data, hardLevelData);
        PrefsWrap.SetString(Configure.hardlevel_data, hardLevelData);
        PrefsWrap.Save();
    }

    /// <summary>Reads the groups that an older version stored; the argument is not used.</summary>
    public void UpdateHardLevelData(string data)
    {
        PrefsWrap.SetString(Configure.hardlevel_data, hardLevelData);
        foreach (var known in HardLevelDict)
            known?.Clear();
        foreach (var entry in hardLevelData.Split('&'))
        {
            var parts = entry.Split('#');
            if (parts.Length >= HardLevelParts && ZtUtil.StrToInteger(parts[0], -1) is var id && id >= 0 && id < HardLevelDict.Length)
                Group(id).SetServerData(id, parts[1], parts[2]);
        }
    }

    public void UpdateHardLevelData(int id, int starIndex, int starNum)
    {
        Group(id).star[starIndex] = starNum;
        SaveHardLevelData(true);
    }

    public void UpdateHardLevelIsGet(int id)
    {
        Group(id).isGet = 1;
        SaveHardLevelData(true);
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_UPDATE_HARD_LEVEL, Group(id));
    }

    public List<int> GetHardLevelShowId()
    {
        hardLevelShowId.Clear();
        return hardLevelShowId;
    }

    public string GetHardLevelPro()
    {
        hardLevelShowId.Clear();
        HardLevelPassed = true;
        return "0/0";
    }

    public object? GetChallengeLevelAward(int level) => null;

    HardLevel Group(int id) => HardLevelDict[id] ??= new HardLevel { id = id };
}
