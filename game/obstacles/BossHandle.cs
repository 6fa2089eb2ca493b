namespace VoZurovaRevevo.Triple;

/// <summary>Knows the bosses of the level.</summary>
public sealed class BossHandle : Singleton<BossHandle>
{
    public List<EleBoss> bossList { get; } = [];

    public bool BossNeedMove() => bossList.Exists(static boss => boss.curLife >= 1);
}
