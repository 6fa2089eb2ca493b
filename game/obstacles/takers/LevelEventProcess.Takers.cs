namespace VoZurovaRevevo.Triple;

/// <content>A fish tank has broken; a big windmill fires.</content>
public sealed partial class LevelEventProcess
{
    void FishTankDestroy(object? p)
    {
        if (BrokenTank.Read(p) is not (EleFishTank tank, var collectGo))
            return;
        EleManager.Instance.fishTankList.Remove(tank);
        if (GameManager.current!.CheckTarget(TargetType.FishTank))
            Events.PushSynchronizationEvent(EventNames.UPDATE_TARGET_NUMBER_BYOBJECT, new FlightToTarget(collectGo, ObstacleName: nameof(TargetType.FishTank)));
    }

    void HitCellByValue(object? p)
    {
        if (RingOfMap.Read(p) is var (map, ring, hit))
            SwipJewelUtil.HitCellByValue(map, ring, hit);
    }
}
