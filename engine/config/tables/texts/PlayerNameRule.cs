using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>A cell without a name says so with "0".</summary>
public sealed class PlayerNameRule : TableRule<PlayerNameFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<PlayerNameFlatBuf> rows) => PlayerNameFlatBuf.Columns.Names.Index()
        .SelectMany(language => Wrong(rows, row => row.Name(language.Index) is null, _ => $"{language.Item} is empty; write 0 for no name"));
}
