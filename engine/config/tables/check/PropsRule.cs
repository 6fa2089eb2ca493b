using ZintaroEngine;
using static VoZurovaRevevo.GameEnum.propsType;

namespace VoZurovaRevevo.Triple;

/// <summary>All that a player can own has a picture.</summary>
public sealed class PropsRule : TableRule<PropsFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<PropsFlatBuf> rows) =>
        Missing(Enumerable.Range(0, (int)count).Where(id => IsKept((GameEnum.propsType)id)), rows.Select(row => row.ID), "the item")
            .Concat(Wrong(rows, row => row.Icon1 is null or "0", row => $"the item {row.ID} has no icon"));

    /// <summary>Whether the player's data has a record of such items.</summary>
    static bool IsKept(GameEnum.propsType type) => type is not (>= addFiveMove and <= pirateKing or festivalCollect);
}
