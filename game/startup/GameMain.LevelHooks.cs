/// <content>What the level's controller and its obstacles answer when the engine asks.</content>
public sealed partial class GameMain
{
    static void SetLevelHooks()
    {
        var hooks = QvMapDataDelegate.Instance;
        hooks.Level_IsLevelCompleted = static () => GameManagerSplit.current?.IsLevelCompleted() ?? false;
        hooks.IsSomeThingRunning = static () => GameManagerSplit.current?.IsSomeThingRunning() ?? false;
        hooks.doTMFadeDelegateHander = GameManagerSplit.DoTMFade;
        hooks.NeedAutoProcessHander = LevelHandle.NeedAutoProcess;
        hooks.Level_NeedAutoProcess = static () => GameManager.current?.level?.levData.NeedAutoProcess() == true || EleManager.Instance.HasAutoProcessEle();
        hooks.Level_NeedNormalJewel = EleManager.Instance.EleRelatedJewelsWithUnCertainColor;
        QvMapProgress.SetFuuuValueDict = QvMapProgressHandle.InitTargetInfo;
        HintManager.SetHooks(hooks);

        var lawn = LawnHandle.Instance;
        hooks.GM_LeavesSpread = lawn.LeavesSpread;
        hooks.CanLeavesSpreadAtLocationHander = lawn.CanLeavesSpreadAtLocation;
        hooks.GetLeavesSpreadAtLocationHander = lawn.GetLeavesSpreadAtLocation;
        hooks.Level_GetLeavesSpreadAtLocation = (c, r) => GameManager.current?.level is { } level && lawn.GetLeavesSpreadAtLocation(level, c, r);
        hooks.GetLeavesSpreadAtLocationOneHander = lawn.GetLeavesSpreadAtLocationOne;
        hooks.GetLeavesSpreadNumHander = () => lawn.LeavesSpreadNum;
    }
}
