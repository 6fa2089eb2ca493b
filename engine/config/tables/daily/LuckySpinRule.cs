using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every roll stops the wheel on exactly one of its eight sectors, and a bonus follows them.</summary>
public sealed class LuckySpinRule : TableRule<LuckySpinFlatBuf>
{
    const int Sectors = 8;
    const int Rolls = 100;

    protected override IEnumerable<(int Row, string Sentence)> Check(List<LuckySpinFlatBuf> rows)
    {
        if (rows.Count != Sectors + 1)
            return [(Table, $"the wheel needs {Sectors} sectors and a bonus, {Sectors + 1} rows")];

        var sectors = rows[..Sectors];
        return Missing(Enumerable.Range(1, Sectors), sectors.Select(row => (int)row.Pos), "the sector")
            .Concat(rows.Index().Where(row => row.Item.ReadAwards().Count == 0).Select(row => (row.Index, "the row gives nothing")))
            .Concat(Enumerable.Range(0, Rolls).Select(roll => (Roll: roll, Hits: sectors.Count(row => row.ProbStart <= roll && roll < row.ProtEnd)))
                .Where(roll => roll.Hits != 1).Take(1).Select(roll => (Table, $"the roll {roll.Roll} stops on {roll.Hits} sectors")));
    }
}
