using ZintaroEngine;

/// <summary>Finds the messages of the tutorial by their ids.</summary>
public sealed class GuidedbConfMan : ConfMan<GuidedbFlatBuf>
{
    readonly Dictionary<string, GuidedbFlatBuf> _guideDbFlatBufDict = [];

    public GuidedbFlatBuf? GetInfo(string id) => _guideDbFlatBufDict.GetValueOrDefault(id);

    protected override void Clear() => _guideDbFlatBufDict.Clear();

    protected override void Add(GuidedbFlatBuf row, int index) => _guideDbFlatBufDict.Add(row.ID ?? "", row);
}
