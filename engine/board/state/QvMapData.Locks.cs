namespace VoZurovaRevevo.Triple;

/// <content>What snails and squirrels hold, and which colour fell last.</content>
public sealed partial class QvMapData
{
    readonly Dictionary<int, int> _jumperLockGirdDict = [];
    readonly Dictionary<int, jewelColor> _lastDropColor = [];

    /// <summary>The places that movers have taken.</summary>
    public List<QvVector2Int> jumperLock { get; } = [];

    /// <summary>Whether refills remember their last colour, so that it does not come twice.</summary>
    public bool enableNoContinuousDrop { get; set; }

    public bool IsJumperLock(QvVector2Int pos) => jumperLock.Contains(pos);

    public void AddJumperLock(QvVector2Int pos)
    {
        if (!IsJumperLock(pos))
            jumperLock.Add(pos);
    }

    public void RemoveJumperLock(QvVector2Int pos) => jumperLock.Remove(pos);

    public bool IsJumperLockCell(int col, int row) => _jumperLockGirdDict.ContainsKey(Utils.Coordinate2Int(col, row));

    /// <summary>Locks a cell once more; it is free when each lock was taken off.</summary>
    public void AddJumperLockCell(int col, int row)
    {
        var cell = Utils.Coordinate2Int(col, row);
        _jumperLockGirdDict[cell] = _jumperLockGirdDict.GetValueOrDefault(cell) + 1;
    }

    public void RemoveJumperLockCell(int col, int row)
    {
        var cell = Utils.Coordinate2Int(col, row);
        if (!_jumperLockGirdDict.TryGetValue(cell, out var locks))
            return;
        if (locks > 1)
            _jumperLockGirdDict[cell] = locks - 1;
        else
            _jumperLockGirdDict.Remove(cell);
        isLanded = false;
    }

    public void AddColorToDropColorDict(int col, int row, jewelColor c)
    {
        if (enableNoContinuousDrop)
            _lastDropColor[Utils.Coordinate2Int(col, row)] = c;
    }

    /// <summary>The colour that fell last from a cell, if that is remembered.</summary>
    public jewelColor GetLastDropColor(int col, int row) =>
        enableNoContinuousDrop && _lastDropColor.TryGetValue(Utils.Coordinate2Int(col, row), out var color) ? color : jewelColor.NONE;

    public void RemoveLastDropColor(int col, int row) => _lastDropColor.Remove(Utils.Coordinate2Int(col, row));
}
