namespace ZintaroTools;

/// <summary>Goes through a list of levels in the ordinary play scene, and outlives each of them.</summary>
public abstract class LevelRobot<T> : MonoSingleton<T> where T : LevelRobot<T>, new()
{
    /// <summary>In seconds: a level whose intro has not ended by then will never begin.</summary>
    const int LongestIntro = 600;

    Routine? _watch;

#pragma warning disable CS8981 // The name is all in lower case.
    public enum state
#pragma warning restore CS8981
    {
        none = 0, init = 1, wait = 2, testing = 3, complete = 4,
    }

    public state State { get; protected set; }

    protected List<int> _testIdList { get; set; } = [];

    protected int _curNextIndex { get; set; }

    /// <summary>The seconds of the game since the level's intro ended.</summary>
    protected double _curLevelUseTime { get; set; }

    protected int CurrentId => _testIdList[_curNextIndex];

    protected static QvMapDataDelegate Hooks => QvMapDataDelegate.Instance;

    /// <summary>The level has no valid file, or did not begin.</summary>
    protected abstract void OnNotOpened();

    /// <summary>Stops the level in play, and names the next: as an ordinary one, whatever the player played last.</summary>
    protected void Choose()
    {
        if (!Hooks.IsGameManagerNull())
            QvMapData.Instance.gameMode = GameModes.Quit;
        State = state.init;
        Log.Info($"Next {CurrentId}");
        QvGameData.CurrentLevel = CurrentId;
        TripleEngineData.instance.levelCateGory = levelCategory.normal;
    }

    /// <summary>Opens the level from its file, not as the editor has it.</summary>
    protected void Open()
    {
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_SET_EDITING_LEV_CONFIG_NULL);
        World.Scenes.Open(GameScenes.Play);
    }

    protected override void OnSceneLoaded(string scene)
    {
        _watch?.Stop();
        if (scene == GameScenes.Play && State == state.init)
            _watch = StartRoutine(WatchIntro());
    }

    protected override void OnGui(IDebugGui gui)
    {
        const int width = 220, height = 36;
        if (State == state.complete)
            return;
        using (gui.Area(typeof(T).Name, 0, gui.Height - height, width, height))
            gui.Label($"Cur leve use time:{(int)_curLevelUseTime}s");
    }

    IEnumerator<Wait> WatchIntro()
    {
        var end = Clock.Now + LongestIntro;
        do
            yield return Wait.Frame;
        while (State == state.init && QvMapData.Instance.gameMode != GameModes.Quit && Clock.Now < end);

        if (State != state.init)
            yield break;
        if (Clock.Now >= end)
            Log.Error($"Level {CurrentId} did not begin.");
        OnNotOpened();
    }
}
