/// <content>What the game answers when the engine asks.</content>
public sealed partial class GameMain
{
    static void SetEngineDelegate()
    {
        var hooks = QvMapDataDelegate.Instance;
        hooks.getLevelFileFolder = GetLevelFileFolder;
        hooks.getLevelProtectionConf = static level => ConfigManager.Instance.levelProtectionConfMan.GetInfo(level);
        hooks.CreateItemConfigHander = ItemConfigFactory.CreateItemConfig;
        hooks.CreateItemConfBaseHander = ItemConfigFactory.CreateItemConf;
        N_ItemConfigs.loadItemConfigsHandler = ItemConfigsLoader.LoadItemConfigs;
    }

    static void SetConfigManagerHandler()
    {
        var hooks = ConfigManagerHandle.Instance;
        hooks.levelResMan_GetLevelRes = static level => ConfigManager.Instance.levelResMan.GetLevelRes(level);
        hooks.levelPropertyConfMan_GetInfo = static level => ConfigManager.Instance.levelPropertyConfMan.GetInfo(level);
        hooks.GetLevelMaxMovesDelegateHandler = static (level, difficulty) => ConfigManager.Instance.loopLevelMoveConfMan.GetMoves(level, (int)difficulty);
    }

    /// <summary>Some levels have a second variant, which a part of the players gets.</summary>
    static string GetLevelFileFolder(int id)
    {
        var isSecond = LevelHandle.IsABTestLevel(id);
        TripleEngineData.instance.ABTEST_LEVEL_currentValue = isSecond ? 1 : 0;
        return isSecond ? LevelLoader.LEVEL_B_FILE_PAHT : LevelLoader.LEVEL_FILE_PATH;
    }
}
