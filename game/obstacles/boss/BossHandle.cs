namespace VoZurovaRevevo.Triple;

/// <summary>Knows the bosses of the level, in the order of their creation. A dead one stays listed.</summary>
public sealed class BossHandle : Singleton<BossHandle>
{
    public List<EleBoss> bossList { get; } = [];

    /// <summary>The first that lives.</summary>
    public EleBoss? GetBoss() => bossList.Find(static boss => boss.curLife >= 1);

    public List<EleBoss> GetBossAtLocation(int col, int row) => bossList.FindAll(boss => boss.IsCoverPos(col, row));

    /// <summary>Answers "EVENT_BOSS_HIT".</summary>
    public void HitBoss(object? p)
    {
        if (BossHit.Read(p) is var (powerUp, col, row))
            HitBoss(powerUp, col, row);
        else
            Payloads.Unread(EventNames.EVENT_BOSS_HIT, p);
    }

    public void HitBoss(powerUpType powerUp, int col, int row)
    {
        foreach (var boss in GetBossAtLocation(col, row))
            boss.OnHit(powerUp);
    }

    public bool BossNeedMove() => GetBoss() is not null;
}
