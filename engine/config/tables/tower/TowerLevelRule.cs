using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every tower can be built, floor by floor, and rewards each of them.</summary>
public sealed class TowerLevelRule : TableRule<TowerLevelFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<TowerLevelFlatBuf> rows)
    {
        var pools = new LevelPools();
        var rewarded = Rows<TowerAwardFlatBuf>().Where(row => row.ReadAwards().Count > 0).Select(row => (int)row.Floor).ToHashSet();

        foreach (var (index, row) in rows.Index())
        {
            if (pools.Fault(row.LevelPool) is { } fault)
                yield return (index, fault);
            if (LevelIds.Pool(row.LevelPool).Exists(level => level >= row.Level))
                yield return (index, "the pool has levels that the player has not yet won");
            if (row.EasyProb + row.NormalProb + row.HardProb <= 0)
                yield return (index, "the level has no difficulty to draw");
        }

        foreach (var tower in rows.Index().GroupBy(row => row.Item.Level))
        {
            foreach (var (before, floor) in tower.GroupBy(row => row.Item.Floor).Index())
            {
                var first = floor.First().Index;
                if (floor.Key != before + 1)
                    yield return (first, $"the floor {floor.Key} stands where {before + 1} belongs");
                if (floor.Count() is not (3 or 5) || !floor.Index().All(slot => slot.Item.Item.LevelIndex == slot.Index + 1))
                    yield return (first, $"the floor {floor.Key} needs 3 or 5 levels, counted from 1");
                if (!rewarded.Contains(floor.Key))
                    yield return (first, $"nothing rewards the floor {floor.Key}");
            }
        }
    }
}
