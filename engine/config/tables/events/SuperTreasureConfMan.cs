using ZintaroEngine;

/// <summary>Knows the chain of the super treasure.</summary>
public sealed class SuperTreasureConfMan : ConfMan<SuperTreasureFlatBuf>
{
    readonly Dictionary<int, SuperTreasureInfo> _dict = [];

    /// <summary>The end of the chain; -1 without one.</summary>
    public int maxId { get; private set; } = -1;

    public SuperTreasureInfo? GetInfo(int id) => _dict.GetValueOrDefault(id);

    public int GetCount() => _dict.Count;

    /// <summary>The item that the chain shows at an id. Where there are no videos, those items are passed over.</summary>
    public SuperTreasureInfo? GetNextVisiableInfo(int id)
    {
        var info = GetInfo(id);
        while (info is { type: SuperTreasureType.ad } && !TripleEngineData.MayNeedVideos)
            info = GetInfo(++id);
        return info;
    }

    protected override void Clear()
    {
        _dict.Clear();
        maxId = -1;
    }

    protected override void Add(SuperTreasureFlatBuf row, int index)
    {
        _dict.Add(row.ID, new SuperTreasureInfo { id = row.ID, payId = row.PayID, awardList = row.ReadAwards() });
        maxId = Math.Max(maxId, row.ID);
    }
}
