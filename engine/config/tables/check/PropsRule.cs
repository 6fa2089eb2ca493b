using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>All that a player can own has a picture.</summary>
public sealed class PropsRule : TableRule<PropsFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<PropsFlatBuf> rows) =>
        Missing(Owned(), rows.Select(row => row.ID), "the item")
            .Concat(rows.Index().Where(row => row.Item.Icon1 is null or "0").Select(row => (row.Index, $"the item {row.Item.ID} has no icon")));

    /// <summary>The items of which the player's data keeps a record.</summary>
    static IEnumerable<int> Owned() => Enumerable.Range(0, (int)GameEnum.propsType.count)
        .Where(id => (GameEnum.propsType)id is not (>= GameEnum.propsType.addFiveMove and <= GameEnum.propsType.pirateKing or GameEnum.propsType.festivalCollect));
}
