using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The icon of every item is a picture that ships.</summary>
public sealed class PropsPicturesRule : TableRule<PropsFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<PropsFlatBuf> rows) => Wrong(
        rows, row => row.Icon1 is { } icon and not "0" && !World.Current.Get<Pictures>().Has(icon), row => $"there is no picture '{row.Icon1}'");
}
