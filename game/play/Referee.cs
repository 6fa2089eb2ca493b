using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Answers the turn loop in place of the header, the windows and the obstacles: it counts moves and targets, and offers nothing.</summary>
public sealed partial class Referee : Component
{
    static readonly string[] Heard =
    [
        EventNames.EVENT_UPDATE_JEWEL_ARRAY, EventNames.EVENT_JEWEL_ONENABLE, EventNames.EVENT_JEWEL_ONDISABLE, EventNames.EVENT_SET_JEWEL_ALLOWMOVE,
        EventNames.EVENT_SET_TROPHYREJECT_FLAG, EventNames.EVENT_GAMEMANAGER_STARTGAME, EventNames.EVENT_SHOW_HEADER_TARGET,
        EventNames.EVENT_HEADERMOVE_SETMOVE, EventNames.EVENT_HEADERMOVE_ONMOVE, EventNames.EVENT_JEWEL_COLLECT, EventNames.EVENT_START_AUTO_PROCESS,
        EventNames.EVENT_PROCESS_LEVELCOMPLETE, EventNames.EVENT_OPEN_OUTOFMOVE_DLG, EventNames.EVENT_LEVEL_END, EventNames.EVENT_GAME_QUIT_WAIT,
        EventNames.EVENT_MISSILE_ATTACK, EventNames.EVENT_DARTS_ATTACK, EventNames.EVENT_ON_BANANA_DROP,
        EventNames.UPDATE_MULDISPLAY_INDEX, EventNames.EVENT_HINTHAND_SHOWHINT,
    ];

    /// <summary>How the level ended; nothing while it is played.</summary>
    public levelResult? Result { get; private set; }

    static GameManager Loop => GameManager.current!;

    protected override void OnWake()
    {
        var hooks = QvMapDataDelegate.Instance;
        hooks.Level_IsLevelCompleted = static () => Loop.level.IsGetAllTarget();
        hooks.HeaderScore_AddScore = static (points, _, _, _, _) => QvMapData.Instance.score += points;
        QvMapProgress.SetFuuuValueDict = QvMapProgressHandle.InitTargetInfo;
        EventSystem.Instance.RegisterEventHandle(Heard, Hear);
        EventSystem.Instance.RegisterEventHandle(OfBoosters, HearBooster);
    }

    protected override void OnDestroyed()
    {
        EventSystem.Instance.UnRegistEventHandle(Heard, Hear);
        EventSystem.Instance.UnRegistEventHandle(OfBoosters, HearBooster);
    }

    void Hear(string cmd, object? p)
    {
        switch (cmd)
        {
            case EventNames.EVENT_GAMEMANAGER_STARTGAME:
                Loop.OnHitEvent = LevelHandle.OnHit;
                QvMapData.Instance.score = 0;
                break;
            case EventNames.EVENT_SHOW_HEADER_TARGET:
                Loop.headerTargetIsShowing = false;
                break;
            case EventNames.EVENT_HINTHAND_SHOWHINT when p is Match move:
                ShowHint(move);
                break;
            case EventNames.EVENT_HEADERMOVE_SETMOVE when p is int moves:
                QvMapData.Instance.moveCount = moves;
                break;
            case EventNames.EVENT_HEADERMOVE_ONMOVE:
                QvMapData.Instance.moveCount--;
                Loop.UseStepNum++;
                break;
            case EventNames.EVENT_START_AUTO_PROCESS:
                Loop.someJewelMoved = Loop.visiableMove = false;
                Loop.CheckNoMoreMoves();
                break;
            case EventNames.EVENT_OPEN_OUTOFMOVE_DLG when p is Action closed:
                closed();
                break;
            case EventNames.EVENT_PROCESS_LEVELCOMPLETE:
                StartRoutine(SlideOutWhenStill());
                break;
            case EventNames.EVENT_LEVEL_END:
                Result = Loop.GameMode == GameModes.LevelCleared ? levelResult.suc : levelResult.lose;
                break;
            case EventNames.EVENT_GAME_QUIT_WAIT:
                Result = levelResult.quit;
                break;
            case EventNames.EVENT_JEWEL_COLLECT when JewelCollected.Read(p) is { } collected:
                Collect(collected.key);
                break;
            case EventNames.EVENT_ON_BANANA_DROP:
                Count(TargetType.Dragon);
                break;
            case EventNames.EVENT_MISSILE_ATTACK when MissileFlight.Read(p) is { } missile:
                StartRoutine(Fly(missile.effect, missile.carriesLawn, missile.carried, isDart: false));
                break;
            case EventNames.EVENT_DARTS_ATTACK when DartFlight.Read(p) is { } dart:
                StartRoutine(Fly(dart.effect, dart.carriesLawn, null, isDart: true));
                break;
            case EventNames.UPDATE_MULDISPLAY_INDEX when RowsInView.Read(p) is { } rows:
                ShowPart(rows);
                break;
            default:
                Mirror(cmd, p);
                break;
        }
    }

    IEnumerator<Wait> SlideOutWhenStill()
    {
        yield return Wait.Until(static () => Loop.IsLanded && !Turn.IsHeld);
        EventSystem.Instance.PushEvent(EventNames.EVENT_HEADER_SLIDEOUT);
        Loop.SlideOut();
    }

    /// <summary>Lets the pieces of a move shine, but not the one that the moved piece changes places with.</summary>
    static void ShowHint(Match move)
    {
        for (var i = 0; i < move.length; i++)
            if (i != 1 || move.length == 2)
                move.jewels![i]?.SetJewelTipsAni();
    }

    static void ShowPart(RowsInView rows)
    {
        LevelHandle.UpdateInView(Loop.level, rows.bottom, rows.top);
        if (rows.match)
            Loop.CheckProcessMatch();
    }

    static void Collect(string key) => Count(GameEnumFunc.strToTargetType(key));

    static void Count(TargetType target) => Loop.level.GetLevelTargetInfo(target)?.UpdateCurrentNum(1);
}
