namespace VoZurovaRevevo.Triple;

/// <summary>Follows the pieces of a level from where they come in, to find the cells that none can reach.</summary>
sealed class FlowMap
{
    readonly N_LevelConfig _level;
    readonly QvMapData _board = QvMapData.Instance;
    readonly HashSet<GravityInfo> _reached = [];

    public FlowMap(N_LevelConfig level)
    {
        _level = level;
        _board.levConfig = level;
        _board.Init(level.id, level.col, level.row);
        var data = new LevelData();
        data.Init(level.id, level);
        data.UpdateGravity(0, level.row - 1);
    }

    public IEnumerable<(QvVector2Int Cell, string Sentence)> Faults()
    {
        var fedBy = _board.gravityDict.Values.Where(node => node.pre is not null).GroupBy(node => node.pre!);
        foreach (var fork in fedBy.Where(fed => fed.Count() > 1))
            yield return (CellOf(fork.Key), $"the pieces of the cell {CellOf(fork.Key).x},{CellOf(fork.Key).y} are drawn to two sides");

        Follow();
        foreach (var node in _board.gravityDict.Values)
        {
            var cell = CellOf(node);
            if (!_reached.Contains(node) && _level.IsBoardCell(cell.x, cell.y))
                yield return (cell, $"no piece can reach the cell {cell.x},{cell.y}");
        }
    }

    /// <summary>The eggs that would leave before the first move. Each screen of a tall level has exits of its own.</summary>
    public IEnumerable<QvVector2Int> EggsAtExits() =>
        from egg in PlacedElement.All(_level)
        where egg.Record.itemType == itemType.DRAGON && _board.GetGravityInfo(egg.Column, egg.Row) is { dragonEnd: true } node
            && !HasWayOn(node) && TeleporterAt(node) is null or { lev: 1 }
        select new QvVector2Int(egg.Column, egg.Row);

    static QvVector2Int CellOf(GravityInfo node) => new(node.col, node.row);

    static int CodeOf(N_ItemConfig end, bool entrance)
    {
        var settings = end.dynamicValue as Teleporterconf ?? new Teleporterconf();
        return end.externdValue == 1 ? entrance ? settings.inId : settings.outId : settings.id;
    }

    bool HasWayOn(GravityInfo node) => node.next is { } next && (!_level.IsMulDisplay()
        || _level.mulDisplayInfo.Exists(screen => Math.Min(node.row, next.row) >= screen.bottom && Math.Max(node.row, next.row) <= screen.top));

    void Follow()
    {
        var next = new Stack<GravityInfo>(_board.gravityDict.Values.Where(IsSource));
        while (next.TryPop(out var node))
        {
            // A hole may have gravity, but no piece falls into it or through it.
            if (!_level.IsBoardCell(node.col, node.row) || !_reached.Add(node))
                continue;
            if (node.next is not null)
                next.Push(node.next);
            foreach (var exit in ExitsOf(node))
                next.Push(exit);
            foreach (var side in ChainItemInfo.GetSideOffset(node.dir))
                if (_board.GetGravityInfo(node.col + side.x, node.row + side.y) is { } beside)
                    next.Push(beside);
        }
    }

    /// <summary>Whether pieces come in here from outside. An exit gets its own from its entrance.</summary>
    bool IsSource(GravityInfo node) =>
        _level.GetItemConfigInGird(itemDataType.drop, node.col, node.row) is { itemType: itemType.SPAWN }
        || (node is { pre: null, atEdge: true, drop: true } && TeleporterAt(node) is null or { lev: 0 });

    N_ItemConfig? TeleporterAt(GravityInfo node) =>
        _level.GetItemConfigInGird(itemDataType.trans, node.col, node.row) is { itemType: itemType.TELEPORTER } end ? end : null;

    IEnumerable<GravityInfo> ExitsOf(GravityInfo node)
    {
        if (TeleporterAt(node) is not { lev: 0 or 2 } entrance)
            return [];
        return _board.gravityDict.Values.Where(other =>
            TeleporterAt(other) is { lev: > 0 } exit && CodeOf(exit, entrance: false) == CodeOf(entrance, entrance: true));
    }
}
