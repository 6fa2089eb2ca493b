namespace ZintaroTools;

/// <content>Judges an attempt, and decides whether another follows.</content>
public sealed partial class AutoTestRobot
{
    public const int RETRY_COUNT = 5;

    /// <summary>In seconds of the game: the longest attempt, and how long a failed one stays on the screen.</summary>
    const int _timeOut = 5000, AfterFailure = 1;

    bool _complete;
    int _curRetryCount;

    static bool IsLost => LevelPlay.IsOfferOpen
        || QvMapData.Instance.gameMode is GameModes.OutOfMoves or GameModes.MissionFailed or GameModes.TimeUp or GameModes.Quit;

    protected override void OnNotOpened()
    {
        _curStep = 0;
        _configStep = 0;
        _curLevelUseTime = 0;
        _curRetryCount = 0;
        GiveUp();
        OnLevelComplete(retry: false);
    }

    void Judge()
    {
        _complete = Hooks.Level_IsLevelCompleted();
        if (_curLevelUseTime > _timeOut)
            Log.Error($"Level {CurrentId} ran into the time-out of {_timeOut} s.");
        if (_curStep >= _maxStep || _curLevelUseTime > _timeOut || IsLost)
            Fail();
        else if (_complete)
            Win();
    }

    void Win()
    {
        if (_curRetryCount > 0)
            retryCount++;
        _record.Add(ResultLine.Won(CurrentId, _configStep, _curStep, Hooks.HeaderScore_GetScore()));
        _curRetryCount = 0;
        OnLevelComplete(retry: false);
    }

    void Fail()
    {
        var retry = _curRetryCount < RETRY_COUNT;
        if (!retry)
            GiveUp();
        _record.KeepFailure(new FailedAttempt(CurrentId, _curRetryCount + 1, _swaps));
        State = state.none;
        _curRetryCount = retry ? _curRetryCount + 1 : 0;
        StartRoutine(DelayCallLevelComplete(AfterFailure, retry));
    }

    void GiveUp()
    {
        _record.Add(ResultLine.GivenUp(CurrentId, _configStep, _curStep, _curLevelUseTime));
        errList.Add(CurrentId);
    }

    IEnumerator<Wait> DelayCallLevelComplete(float t, bool retry)
    {
        yield return Wait.Seconds(t);
        OnLevelComplete(retry);
    }

    void OnLevelComplete(bool retry)
    {
        if (!retry)
            _curNextIndex++;
        State = state.wait;
        _co?.Stop();
    }
}
