using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every message of the tutorial has a text. The check of the lessons finds those that are missing.</summary>
public sealed class GuidedbRule : TableRule<GuidedbFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<GuidedbFlatBuf> rows) =>
        Wrong(rows, row => string.IsNullOrEmpty(row.InfoKey), row => $"the message {row.ID} has no text");
}
