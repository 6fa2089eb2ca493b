using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The steps of the moon award take more and more moons.</summary>
public sealed class MoonWardRule : TableRule<MoonWardFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<MoonWardFlatBuf> rows) =>
        NotRising(rows, row => row.Count, "Count").Concat(NotCounted(rows, row => row.ID, "ID"));
}
