namespace VoZurovaRevevo.Triple;

/// <content>Slides the board away at the end of a level, and then tells how it ended.</content>
public sealed partial class GameManager
{
    /// <summary>For each cell of the board's length: a larger board has farther to go.</summary>
    const float SlideGravity = 9.8f;

    /// <summary>The board of a won level leaves at once, any other first swings back.</summary>
    const float SlideStart = 3, SlideBack = -15;

    /// <summary>How many cells past its own size the board slides.</summary>
    const int SlideBeyond = 6;

    float _slideSpeed, _slideWay;

    /// <summary>A wide window sees further to the side. The board is faster there, as the level must not end later for it.</summary>
    float _viewPerWay;

    /// <summary>Whether the board is sliding away.</summary>
    public bool shoudSlideOut { get; private set; }

    float SlideLength => level.getGridLength() / 2f + SlideBeyond;

    /// <summary>Slides the board of a won level away.</summary>
    public void SlideOut()
    {
        _slideSpeed = SlideStart;
        BeginSlide();
    }

    /// <summary>The board stands. If it slides away for any other reason, it swings back first.</summary>
    public void SlideIn() => _slideSpeed = SlideBack;

    void SlideAway(GameModes ending)
    {
        GameMode = ending;
        PutBoosterAway();
        Events.PushEvent(EventNames.EVENT_HEADER_SLIDEOUT);
        BeginSlide();
    }

    void BeginSlide()
    {
        shoudSlideOut = true;
        _slideWay = 0;
        _viewPerWay = Math.Max(1, (PlayNewSceneObjs.instance?.displaySize?.WayOffBoard ?? 0) / SlideLength);
        if (PlayNewSceneObjs.instance?.quickEnd is { } button)
            button.Active = false;
    }

    void SlideBoard()
    {
        if (!shoudSlideOut)
            return;
        _slideSpeed += SlideGravity * Clock.Step * level.getGridLength();
        var way = _slideSpeed * Clock.Step;
        _slideWay += way;
        PlayNewSceneObjs.instance?.displaySize?.MoveX(way * _viewPerWay);
        if (_slideWay < SlideLength)
            return;

        shoudSlideOut = false;
        poolManager.HideStarFlyEffect();
        if (GameMode is GameModes.TimeUp or GameModes.MissionFailed or GameModes.OutOfMoves or GameModes.LevelCleared)
            TellEnd(GameMode == GameModes.LevelCleared);
    }

    void TellEnd(bool won)
    {
        StopMusic();
        if (level.Category != levelCategory.tower)
        {
            Events.PushSynchronizationEvent(EventNames.EVENT_LEVEL_END);
            return;
        }

        Events.PushSynchronizationEvent(EventNames.EVENT_QUIT_TOWER_LEVEL, UserLevelEnd, won ? levelResult.suc : levelResult.lose);
    }

    /// <summary>The music of the scene goes with its object.</summary>
    void StopMusic() => World.Scenes.Find("BackgroundMusic")?.Destroy();
}
