using ZintaroEngine;

/// <summary>Gathers the nodes of each track.</summary>
public abstract class PassConfMan<TRow, TInfo, TNode> : ConfMan<TRow>
    where TRow : PassFlatBuf, new()
    where TInfo : PassInfo, new()
    where TNode : PassNodeInfo, new()
{
    readonly Dictionary<int, TInfo> _tracks = [];

    protected int Count => _tracks.Count;

    protected TInfo? Find(int id) => _tracks.GetValueOrDefault(id);

    /// <summary>The key of a track's name.</summary>
    protected abstract string NameOf(int id);

    protected override void Clear() => _tracks.Clear();

    protected override void Add(TRow row, int index)
    {
        if (!_tracks.TryGetValue(row.ID, out var track))
            _tracks.Add(row.ID, track = new TInfo { id = row.ID, name = NameOf(row.ID) });
        track.nodeList.Add(new TNode
        {
            index = row.Index,
            needCount = row.ACount,
            normalAwardInfo = row.ReadAwards(),
            vipAwardInfo = row.ReadVipAwards(),
        });
    }

    protected override void End(bool whole)
    {
        foreach (var track in _tracks.Values)
            track.SetFragmentData();
    }
}
