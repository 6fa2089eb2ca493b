using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The first three of the turtle contest get something.</summary>
public sealed class TurtleContestRule : TableRule<TurtleContestFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<TurtleContestFlatBuf> rows) =>
        Missing([1, 2, 3], rows.Where(row => row.ReadAwards().Count > 0).Select(row => row.Floor), "the award of place");
}
