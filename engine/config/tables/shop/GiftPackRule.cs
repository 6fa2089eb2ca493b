using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>A pack has a number that no item has, and a picture.</summary>
public sealed class GiftPackRule : TableRule<GiftPackFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<GiftPackFlatBuf> rows) =>
        Wrong(rows, row => !new GameItemConf(row.ID, 1, 0).IsGiftPack(), row => $"an award of {row.ID} would be taken for an item; packs are counted from 10001")
            .Concat(Wrong(rows, row => string.IsNullOrEmpty(row.Appearance), _ => "the pack has no picture"));
}
