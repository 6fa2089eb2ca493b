namespace VoZurovaRevevo.Triple;

/// <summary>Knows the bosses of the level.</summary>
public sealed class BossHandle : Singleton<BossHandle>
{
    public List<EleBoss> bossList { get; } = [];

    /// <summary>The first that has life left.</summary>
    public EleBoss? GetBoss() => bossList.Find(static boss => boss.curLife >= 1);

    public bool BossNeedMove() => bossList.Exists(static boss => boss.curLife >= 1);
}
