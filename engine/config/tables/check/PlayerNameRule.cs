using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>A cell without a name says so with "0".</summary>
public sealed class PlayerNameRule : TableRule<PlayerNameFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<PlayerNameFlatBuf> rows) => rows.Index().SelectMany(row => PlayerNameFlatBuf.Columns.Names.Index()
        .Where(language => row.Item.Name(language.Index) is null).Select(language => (row.Index, $"{language.Item} is empty; write 0 for no name")));
}
