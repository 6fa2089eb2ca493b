namespace VoZurovaRevevo.Triple;

/// <content>Books the levels of the tower. They have no end window: the map shows the result.</content>
public sealed partial class GameManagerSplit
{
    void QuitTowerLevel(UserEndData end, levelResult result)
    {
        if (Result is not null)
            return;
        try
        {
            BookTowerLevel(end, result);
        }
        finally
        {
            // Even if the booking fails: nobody could leave the level otherwise.
            Transition.LoadLevel(GameScenes.ChosenMap(otherwise: GameScenes.Map), OpenWin: Transition.Tower);
        }
    }

    void BookTowerLevel(UserEndData end, levelResult result)
    {
        using var together = World.Preferences.HoldSaves();
        Result = result;
        PrefsWrap.SetInt(TowerData.IS_QUIT_IN_TOWER_LEVEL, 0);
        var logId = TripleGameData.Instance.GetTowerLevelLogID();
        end.SetUserEndData(result == levelResult.suc ? ClimbTower(logId) : FallFromTower(logId, result));
        PrefsWrap.Save();
        TripleGameData.Instance.SendUserEndDataToWeb(end);
        Player.dataAnalyze.inTowerLevel = Player.dataAnalyze.inLoopLevel = false;
    }

    static LevelOutcome ClimbTower(int logId)
    {
        var tower = ActivityData.Instance.towerData;
        var outcome = LevelHandle.Outcome(JSON_MESSAGE_TYPE.Win) with
        {
            First = LevelHandle.FirstPassCode(tower.GetLevelCompleteCount(logId) == 0, tower.GetLevelEnterCount(logId) == 1),
        };
        LevelHandle.BookTowerWin(Loop.level.LevelNumber);
        return outcome;
    }

    static LevelOutcome FallFromTower(int logId, levelResult result)
    {
        var tower = ActivityData.Instance.towerData;
        var isLost = result == levelResult.lose;
        var outcome = LevelHandle.Outcome(isLost ? JSON_MESSAGE_TYPE.Loser : JSON_MESSAGE_TYPE.Quit) with
        {
            Progress = isLost && TripleGameData.Instance.isNeedToSendFuuu ? QvMapProgress.getFuuuLifeArrayString() : "",
            Targets = QvMapProgress.WorkMissed(Loop.level),
            First = tower.GetLevelEnterCount(logId) == 1 ? 1 : 0,
        };
        tower.ResetCurFloor(Loop.level.LevelNumber);
        tower.lastLevelFailed = true;
        TripleGameData.Instance.SendUserConsumeDataToWeb(ConsumeType.towerLevel, propsType.pointGoldLife, 1, false);
        return outcome;
    }
}
