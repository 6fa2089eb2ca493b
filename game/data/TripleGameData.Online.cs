using static VoZurovaRevevo.GameEnum;

/// <content>What leaves this computer: copies of values for players who signed in, and reports.</content>
public sealed partial class TripleGameData
{
    /// <summary>Whether this run is the player's first and is yet to be told.</summary>
    public bool SendFirstLgoinToFirebase { get; set; }

    /// <summary>The items that the report of a start lists.</summary>
    public static readonly propsType[] sendProps =
    [
        propsType.gold, propsType.pointLife, propsType.timeLife, propsType.pointGoldLife, propsType.linePre, propsType.doubleMissilePre,
        propsType.windMillPre, propsType.hitOne, propsType.hitCross, propsType.glove, propsType.reset, propsType.threeMove, propsType.fifteenMove,
    ];

    /// <summary>The values that testers put in the place of remote ones; -1 for none.</summary>
    public Dictionary<string, int> ABTEST_DEBUG_REMOTEVALUE { get; } = new()
    {
        ["m4_ab_character"] = -1,
        ["m4_ab_background"] = 1,
        ["m4_ab_jewelshineeffect"] = -1,
        ["m4_ab_jewel3DModle"] = 0,
        ["m4_ab_playsound"] = 1,
        ["m4_ab_jewelpicture"] = 1,
        ["m4_ab_flytnt"] = 0,
        ["m4_ab_level"] = -1,
        ["m4_jewel_move"] = -1,
        ["m4_bgm"] = 0,
        ["m4_version_code"] = 0,
        ["m4_videoad_for_item"] = 0,
        ["m4_dailytask"] = 0,
        ["m4_prelude_prop"] = 0,
    };

    /// <summary>Copies one stored value to the player's place in the cloud.</summary>
    public static void SaveGameDataToCloud(string key, object value)
    {
        if (TripleEngineData.instance.UserId is { Length: > 0 } user)
            World.Current.Find<ICloudDatabase>()?.SetValue($"messages/{user}/{key}", value);
    }

    /// <summary>Reports what was spent. Nobody receives it yet.</summary>
    public void SendUserConsumeDataToWeb(ConsumeType consumeType, propsType type, int num, bool limit)
    {
    }

    /// <summary>Reports what was granted. Nobody receives it yet.</summary>
    public void SendUserOutputDataToWeb(OutputType outPutType, propsType type, int num, int time)
    {
    }

    /// <summary>Reports how a level ended. Nobody receives it yet, so it stands in the log.</summary>
    public void SendUserEndDataToWeb(UserEndData data) => World.Current.Log.Info($"report level {data.level} {data.type}");

    /// <summary>Reports that the game has started. Nobody receives it yet.</summary>
    public void SendUserLoginData(bool isFbLogined)
    {
    }

    /// <summary>Tells that a new player has won the first level.</summary>
    public void FirebaseFirstLogin()
    {
        if (SendFirstLgoinToFirebase)
            FireBaseWarp.LogEvent("m4_first_open");
    }

    /// <summary>Reports a start of the game. Nobody receives it yet, so it stands in the log.</summary>
    public void SendUserLoginDataToWeb(UserLoginData data) => World.Current.Log.Info($"report login {data.type}");

    /// <summary>The level in play as reports name it.</summary>
    public int GetLevelLogID() => TripleEngineData.instance.levelCateGory switch
    {
        levelCategory.loop => GetLoopLevelLogID(),
        levelCategory.tower => GetTowerLevelLogID(),
        _ => QvGameData.CurrentLevel,
    };

    /// <summary>The loop level as reports name it.</summary>
    public int GetLoopLevelLogID()
    {
        const int firstOfLoop = 30000;
        return firstOfLoop + ActivityData.Instance.loopLevelData.curPoolIndex;
    }

    /// <summary>The level of the tower as reports name it.</summary>
    public int GetTowerLevelLogID()
    {
        const int levelsOfAFloor = 100;
        var tower = ActivityData.Instance.towerData;
        return tower.curFloorIndex * levelsOfAFloor + tower.curLevelIndex;
    }
}
