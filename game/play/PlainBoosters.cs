using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Does what boosters do, without any show, and puts them away.</summary>
public sealed class PlainBoosters : Component
{
    static readonly string[] OfBoosters =
        [EventNames.EVENT_USE_HAMMER, EventNames.EVENT_USE_CROSSHIT, EventNames.EVENT_USE_GOLVE, EventNames.EVENT_CANCEL_BOOSTERS];

    static GameManager Loop => GameManager.current!;

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(OfBoosters, HearBooster);

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(OfBoosters, HearBooster);

    static void HearBooster(string cmd, object? p)
    {
        switch (cmd)
        {
            case EventNames.EVENT_USE_HAMMER when AtCell.Read(p) is var (c, r):
                Strike(c, r);
                break;
            case EventNames.EVENT_USE_CROSSHIT when AtCell.Read(p) is var (c, r):
                Strike(c, r);
                EngineEventProcess.StartLineexplosion(new LineBlast(c, r, horizontal: true) { hitAll = true });
                EngineEventProcess.StartLineexplosion(new LineBlast(c, r, horizontal: false) { hitAll = true });
                break;
            case EventNames.EVENT_USE_GOLVE when GloveSwap.Read(p) is var (jewel, action):
                Exchange(jewel, action);
                break;
            case EventNames.EVENT_CANCEL_BOOSTERS:
                QvMapData.Instance.activeBooster = "";
                break;
            default:
                Payloads.Unread(cmd, p);
                break;
        }
    }

    static void Strike(int c, int r)
    {
        if (Loop.level.GetBlockAtLocation(c, r) is { } block)
            block.OnHit(new HitArgs { column = c, row = r });
        else
            Loop.level.GetJewel(c, r, true)?.OnHit(new JewelHit { beHitInfo = new BeHitInfo { isItemAttack = true } });
    }

    static void Exchange(Qv_Jewel jewel, Actions action)
    {
        if (action > Actions.Down)
            return;
        var step = ((QvVector2Int[])[new(-1, 0), new(1, 0), new(0, 1), new(0, -1)])[(int)action];
        if (Loop.level.GetJewelInView(jewel.column + step.x, jewel.row + step.y) is not { } other || !Loop.SwipeJewels(jewel, other, glove: true))
            return;
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_CHANGE_PROPS_COUNT, propsType.glove, -1);
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_CANCEL_BOOSTERS);
    }
}
