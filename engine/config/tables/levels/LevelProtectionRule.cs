using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>A row for level 0 stands for all levels without one of their own.</summary>
public sealed class LevelProtectionRule : TableRule<LevelProtectionFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<LevelProtectionFlatBuf> rows) =>
        Missing([0], rows.Select(row => (int)row.StartLevId), "the row for level");
}
