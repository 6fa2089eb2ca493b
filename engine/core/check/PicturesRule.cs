using ZintaroEngine;

namespace VoZurovaRevevo.Core;

/// <summary>Every other name of a picture leads to one that ships.</summary>
public sealed class PicturesRule : IContentRule
{
    public IEnumerable<Fault> Check(ContentSources sources)
    {
        var shipped = World.Current.Get<Pictures>().Names;
        return TableFile.ReadRows<PicturesFlatBuf>(PictureNames.File).Index()
            .Where(row => !shipped.Contains(string.Format(row.Item.Picture ?? "", GameEnum.jewelColor.red)))
            .Select(row => sources.InRow(PictureNames.File, row.Index, $"there is no picture '{row.Item.Picture}'"));
    }
}
