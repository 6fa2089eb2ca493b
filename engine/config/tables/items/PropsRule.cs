using ZintaroEngine;
using static VoZurovaRevevo.GameEnum.propsType;

namespace VoZurovaRevevo.Triple;

/// <summary>All that a player can own has a picture; faces and frames have three, and tell how to get them.</summary>
public sealed class PropsRule : TableRule<PropsFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<PropsFlatBuf> rows) =>
        Missing(Enumerable.Range(0, (int)count).Where(id => IsKept((GameEnum.propsType)id)), rows.Select(row => row.ID), "the item")
            .Concat(Wrong(rows, row => IsNone(row.Icon1), row => $"the item {row.ID} has no icon"))
            .Concat(Wrong(
                rows, row => IsWorn((GameEnum.propsType)row.ID) && (IsNone(row.Icon2) || IsNone(row.Icon3)),
                row => $"the face or frame {row.ID} needs Icon2 and Icon3"))
            .Concat(Wrong(
                rows, row => IsWon((GameEnum.propsType)row.ID) && IsNone(row.Output),
                row => $"nothing tells how to get the face or frame {row.ID}"));

    /// <summary>Whether the player's data has a record of such items.</summary>
    static bool IsKept(GameEnum.propsType type) => type is not (>= addFiveMove and <= pirateKing or festivalCollect);

    static bool IsWorn(GameEnum.propsType type) => type is >= seasonHead1 and <= seasonHeadFrame4 or >= headIcon1 and <= headFrame5;

    /// <summary>Whether the player has to win this face or frame. The others are there from the beginning.</summary>
    static bool IsWon(GameEnum.propsType type) => type is >= seasonHead1 and <= seasonHeadFrame4 or > headIcon1 and <= headIcon5;

    static bool IsNone(string? text) => text is null or "0";
}
