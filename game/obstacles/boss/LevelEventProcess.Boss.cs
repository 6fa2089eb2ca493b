namespace VoZurovaRevevo.Triple;

/// <content>Hands hits to the bosses, and a dead one to its target.</content>
public sealed partial class LevelEventProcess
{
    void HearBoss(string cmd, object? p)
    {
        if (cmd == EventNames.EVENT_BOSS_HIT)
            BossHandle.Instance.HitBoss(p);
        else if (p is not EleBoss boss)
            Payloads.Unread(cmd, p);
        else if (QvMapData.Instance.IsLevelType(TargetType.Boss))
            Events.PushSynchronizationEvent(EventNames.UPDATE_TARGET_NUMBER_BYOBJECT, new FlightToTarget(boss.Object, ObstacleName: nameof(TargetType.Boss)));
        else
            boss.Hide();
    }
}
