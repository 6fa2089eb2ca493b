using static VoZurovaRevevo.Core.EventNames;

namespace VoZurovaRevevo.Triple;

/// <summary>The hub: hears what the obstacles of a level raise, and does on the board what follows from it.</summary>
/// <remarks>It keeps nothing of its own. Each family of obstacles has its part of this class in its own folder.</remarks>
public sealed partial class LevelEventProcess : Component
{
    static readonly string[] eventList =
    [
        EVENT_LEVEL_ON_CREATE, EVENT_EJECT_JEWEL, EVENT_EJECT_BIRDEGG, EVENT_HITCELLBYVALUE, EVENT_EJECT_LILIPAD, EVENT_DOGFOOD_COMPLETE,
        EVENT_BOOSTER_ON_BLOCK, EVENT_FISHTANK_DESTROY, EVENT_SEND_OVERLAP_LOG_EVENT, EVENT_SEND_NOTMATCH_LOG_EVENT, EVENT_HIT_BLOCK_TO_DIE,
        EVENT_DESTROY_SOIL, EVENT_INITIAL_COMPLETE, EVENT_TORTOISE_HIT, EVENT_PROCESS_AFTER_MOVE, EVENT_ADD_COVER_SCENEOBJECT, EVENT_BOSS_DIE,
        EVENT_BOSS_HIT, EVENT_DOG_JUMP_JEWEL, EVENT_DOG_JUMP_POS, EVENT_DOG_JUMPTOEND, EVENT_DOG_DESTROYBLOCK, EVENT_JUMPER_JUMP,
        EVENT_JUMPER_JUMPTOEND, EVENT_JUMPEND_COMPLETE, EVENT_JUMPER_DESTROYBLOCK, EVENT_CHECK_PENGUIN, EVENT_ADD_PIECE,
        EVENT_POWERUP_JEWEL_WITH_SPREAD, EVENT_LEVEL_DELSEWAGE, EVENT_LEVEL_SETSEWAGE, EVENT_LEVEL_DELSEWAGETANK, EVENT_LEVEL_ADDSEWAGETANK,
    ];

    static EventSystem Events => EventSystem.Instance;

    public void EventProcess(string? cmd, object? p)
    {
        switch (cmd)
        {
            case EVENT_LEVEL_ON_CREATE when p is LevelData level:
                LevelOnCreate(level);
                break;
            case EVENT_ADD_COVER_SCENEOBJECT:
                OnCreateCover(p);
                break;
            case EVENT_INITIAL_COMPLETE:
                WarnOfFaults(GameManager.current!.level.levData.config);
                TorchHandle.Instance.InitSwitchTarget();
                SoilHandle.Instance.CreateSoilBorder(EleManager.Instance.soilDict);
                break;
            case EVENT_BOOSTER_ON_BLOCK:
                BoosterHandle.ProcessBoosterOnBlock(p);
                break;
            case EVENT_SEND_OVERLAP_LOG_EVENT:
                SendMapErrorEvent.SendOverlapLogEvent(p);
                break;
            case EVENT_SEND_NOTMATCH_LOG_EVENT:
                SendMapErrorEvent.SendNotMatchLogEvent(p);
                break;
            case EVENT_TORTOISE_HIT when p is int group:
                TortoiseHandle.Instance.CollectTortise(group);
                break;
            case EVENT_EJECT_JEWEL or EVENT_EJECT_BIRDEGG or EVENT_EJECT_LILIPAD:
                HearThrows(cmd, p);
                break;
            case EVENT_HITCELLBYVALUE:
                HitCellByValue(p);
                break;
            case EVENT_FISHTANK_DESTROY:
                FishTankDestroy(p);
                break;
            case EVENT_DOGFOOD_COMPLETE or EVENT_HIT_BLOCK_TO_DIE:
                HearDogFood(cmd, p);
                break;
            case EVENT_PROCESS_AFTER_MOVE:
                OnMoveChanged();
                Eye.StartHidingSteps();
                break;
            case EVENT_BOSS_HIT or EVENT_BOSS_DIE:
                HearBoss(cmd, p);
                break;
            case EVENT_DOG_JUMP_JEWEL or EVENT_DOG_JUMP_POS or EVENT_DOG_JUMPTOEND or EVENT_DOG_DESTROYBLOCK:
            case EVENT_JUMPER_JUMP or EVENT_JUMPER_JUMPTOEND or EVENT_JUMPEND_COMPLETE or EVENT_JUMPER_DESTROYBLOCK:
                HearMovers(cmd, p);
                break;
            case EVENT_DESTROY_SOIL:
                HearSoil(p);
                break;
            case EVENT_CHECK_PENGUIN when AtCell.Read(p) is var (column, row):
                CheckPenguin(column, row);
                break;
            case EVENT_ADD_PIECE or EVENT_POWERUP_JEWEL_WITH_SPREAD:
                HearAddedPieces(cmd, p);
                break;
            case EVENT_LEVEL_SETSEWAGE or EVENT_LEVEL_DELSEWAGE or EVENT_LEVEL_ADDSEWAGETANK or EVENT_LEVEL_DELSEWAGETANK:
                HearSewage(cmd, p);
                break;
        }
    }

    protected override void OnWake() => RegistEventHandler();

    protected override void OnDestroyed() => UnRegistEventHandle();

    void RegistEventHandler() => Events.RegisterEventHandle(eventList, EventProcess);

    void UnRegistEventHandle() => Events.UnRegistEventHandle(eventList, EventProcess);
}
