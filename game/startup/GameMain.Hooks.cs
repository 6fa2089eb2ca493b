/// <content>What the game answers when the engine asks.</content>
public sealed partial class GameMain
{
    static void SetEngineDelegate()
    {
        var hooks = QvMapDataDelegate.Instance;
        hooks.getLevelFileFolder = GetLevelFileFolder;
        hooks.getLevelProtectionConf = static level => ConfigManager.Instance.levelProtectionConfMan.GetInfo(level);
        hooks.GameManager_GetLevelNameForLevelPic = NameTargets;
        hooks.HeaderScore_AddScore = static (points, place, hidden, color, isBomb) => HeaderScore.current?.AddScore(points, place, hidden, color, isBomb);
        hooks.IsDoubleMissile = static () => StartItems.HasTwinRockets;
        hooks.getLevelLogID = TripleGameData.Instance.GetLevelLogID;
        hooks.getABValue = FireBaseRemoteConfigWarp.Instance.GetSwitch;
        hooks.postRecord = RecordPost.Send;
        hooks.getDeviceIDHander = PlatformFunc.GetDeviceID;
        hooks.GetDefaultPlayerNameHander = TripleGameData.GetInitialName;
        hooks.getFreeDiskSpace = CrossPlatform.GetFreeDiskSpace;
        hooks.LoginGameSuccessCallback = ServerEventProcess.RequestServerActivityData;
        GameDelegate.DailyTaskCanOpen = static () => ActivityData.Instance.switchRuntimeMan.DailyTaskCanOpen();
        N_ItemConfigs.loadItemConfigsHandler = ItemConfigsLoader.LoadItemConfigs;
    }

    static void SetConfigManagerHandler()
    {
        var hooks = ConfigManagerHandle.Instance;
        hooks.levelResMan_GetLevelRes = static level => ConfigManager.Instance.levelResMan.GetLevelRes(level);
        hooks.levelPropertyConfMan_GetInfo = static level => ConfigManager.Instance.levelPropertyConfMan.GetInfo(level);
        hooks.GetLevelMaxMovesDelegateHandler = static (level, difficulty) => ConfigManager.Instance.loopLevelMoveConfMan.GetMoves(level, (int)difficulty);
        hooks.towerDataGetLevelDifficult = static () => (GameEnum.levelDifficulty)ActivityData.Instance.towerData.GetLevelDifficult();
        hooks.loopLevelData_curLevelDifficulty = static () => ActivityData.Instance.loopLevelData.curLevelDifficulty;
        hooks.loopLevelData_GetCurMaxMoves = static () => ActivityData.Instance.loopLevelData.GetCurMaxMoves();
        hooks.loopLevelData_GetCurScoreMul = static () => ActivityData.Instance.loopLevelData.GetCurScoreMul();
    }

    /// <summary>Each target with the number that is still missing, as in "#red#3#Blocks#0".</summary>
    static string NameTargets() =>
        string.Concat(GameManager.current?.level?.targetInfoDict.Select(target => $"#{target.Key}#{target.Value.GetLastNum()}") ?? []);

    /// <summary>Some levels have a second variant, which a part of the players gets.</summary>
    static string GetLevelFileFolder(int id)
    {
        var isSecond = LevelHandle.IsABTestLevel(id);
        TripleEngineData.instance.ABTEST_LEVEL_currentValue = isSecond ? 1 : 0;
        return isSecond ? LevelLoader.LEVEL_B_FILE_PAHT : LevelLoader.LEVEL_FILE_PATH;
    }
}
