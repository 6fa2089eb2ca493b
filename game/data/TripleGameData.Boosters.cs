/// <content>Having and using boosters. One is free for a bought time, and on the level that introduces it.</content>
public sealed partial class TripleGameData
{
    /// <summary>The booster that a name in the level's bar stands for.</summary>
    public static propsType GetItemPropsTypeByName(string name) => name switch
    {
        BoosterNames.Hammer => propsType.hitOne,
        BoosterNames.Cross => propsType.hitCross,
        BoosterNames.Glove => propsType.glove,
        BoosterNames.Storm => propsType.reset,
        _ => propsType.none,
    };

    public void SetPropsCount(propsType type, int count)
    {
        if (GetProp(type) is not { } prop)
            return;
        prop.count = count;
        SaveGameDataToCloud(prop.GetCountSaveKey(), count);
        PrefsWrap.SetInt(prop.GetCountSaveKey(), count);
        PrefsWrap.Save();
    }

    /// <summary>Gives or takes <paramref name="count"/>, and gives minutes for which the item is free. What is free is not taken.</summary>
    public void ChangePropsCount(propsType type, int count, int addMinute)
    {
        if (count < 0)
        {
            ReportUse(type, -count);
            GameWatcher.AddCount(type, -count);
            if (CheckPropsFree(type))
                return;
        }

        if (GetProp(type) is not { } prop)
            return;
        if (prop.count + count >= 0)
            SetPropsCount(type, prop.count + count);
        if (addMinute > 0)
            SetPropsTime(type, prop.lastTimeSec + addMinute * 60);
    }

    /// <summary>Why an item is free: 0 it is not, 1 for a time, 2 on the level that introduces it.</summary>
    public int CheckPropsState(propsType type) => GetProp(type) switch
    {
        null => 0,
        var prop when CheckPropsFree_ForHintLevel(prop) => 2,
        { lastTimeSec: > 0 } => 1,
        _ => 0,
    };

    public bool CheckPropsFree(propsType type) => CheckPropsState(type) != 0;

    public bool CheckPropsFree_ForHintLevel(Props prop)
    {
        var isUsedOnBoard = prop.propsType is >= propsType.hitOne and <= propsType.reset;
        return BoosterUnlockLevels.TryGetValue(prop.propsType, out var level)
            && level == (isUsedOnBoard ? QvMapData.Instance.id : QvGameData.CurrentLevel);
    }

    void ReportUse(propsType type, int count)
    {
        var state = CheckPropsState(type);
        if (state == 2)
            return;
        var player = TripleEngineData.instance.dataAnalyze;
        var where = player.inTowerLevel ? ConsumeType.towerLevel : player.inLoopLevel ? ConsumeType.loopLevel : ConsumeType.level;
        SendUserConsumeDataToWeb(where, type, count, state == 1);
    }
}
