using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The steps of the star award take more and more stars.</summary>
public sealed class StaraWardRule : TableRule<StaraWardFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<StaraWardFlatBuf> rows) =>
        NotRising(rows, row => row.StartCount, "StartCount");
}
