namespace VoZurovaRevevo.Triple;

/// <summary>What the whole game knows about the level in play and the program that it runs in.</summary>
public sealed class QvGameData : Singleton<QvGameData>
{
    int _currentLevel = 1;
    GameEnum.GamePlatform _gamePlatfom = GameEnum.GamePlatform.PLATFORM_WIN;
    GameEnum.jewelColor _collectJewelActivityColor;
    bool _isShowWaiting;
    bool _isEditor;
    bool _isModifyPlayerInfo;

    /// <summary>The number of the level that is played or about to be.</summary>
    public static int CurrentLevel
    {
        get => Instance._currentLevel;
        set => Instance._currentLevel = value;
    }

    public static GameEnum.GamePlatform gamePlatfom
    {
        get => Instance._gamePlatfom;
        set => Instance._gamePlatfom = value;
    }

    /// <summary>The colour that today's collection mission counts.</summary>
    public static GameEnum.jewelColor collectJewelActivityColor
    {
        get => Instance._collectJewelActivityColor;
        set => Instance._collectJewelActivityColor = value;
    }

    /// <summary>Whether the shop's waiting window is up.</summary>
    public static bool isShowWaiting
    {
        get => Instance._isShowWaiting;
        set => Instance._isShowWaiting = value;
    }

    public static bool isEditor
    {
        get => Instance._isEditor;
        set => Instance._isEditor = value;
    }

    public static bool isModifyPlayerInfo
    {
        get => Instance._isModifyPlayerInfo;
        set => Instance._isModifyPlayerInfo = value;
    }

    /// <summary>How often the player has failed the level in play since it was last won.</summary>
    public static int GetLevelFaildCount() => CurrentLevel == TripleEngineData.instance.openedLevel
        ? Configure.instance.curMaxLevelFail
        : Configure.instance.OneLevelFailCur;
}
