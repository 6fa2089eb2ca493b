namespace VoZurovaRevevo.Triple;

/// <content>Where the pieces of each cell fall, where new ones enter, and where the ways end.</content>
public sealed partial class LevelData
{
    /// <summary>The extra values of a cell's arrow: whether pieces may enter or leave there. Without them they may.</summary>
    const int DropFlag = 1, DragonEndFlag = 2;

    readonly List<GravityInfo> _endGravityInfoList = [];
    List<QvVector2Int>? _gravityDropList;

    static OrderedDictionary<int, GravityInfo> Nodes => QvMapData.Instance.gravityDict;

    /// <summary>Builds the ways of the pieces anew, within the rows from <paramref name="pBottom"/> to <paramref name="pTop"/>.</summary>
    public void UpdateGravity(int pBottom, int pTop)
    {
        Nodes.Clear();
        for (var c = 0; c < col; c++)
            for (var r = pBottom; r <= pTop; r++)
                AddGravityInfo(c, r, pBottom, pTop);

        InitDropPosByGravity();
        InitEndPosByGravity();
        _gravityDropList = null;
        ProcessTeleporters();
    }

    /// <summary>The cells that are refilled from outside the board and not by a teleporter or spawner.</summary>
    public List<QvVector2Int> GetGravityDropList()
    {
        if (_gravityDropList is not null)
            return _gravityDropList;

        _gravityDropList = [];
        foreach (var node in QvMapData.Instance.dropGravityInfoList)
            if (IsRefilledFromOutside(node))
                _gravityDropList.Add(new QvVector2Int(node.col, node.row));
        return _gravityDropList;
    }

    public bool IsInGravityDropList(int c, int r) => GetGravityDropList().Contains(new QvVector2Int(c, r));

    /// <summary>Whether what is collected can leave the board here.</summary>
    public bool GetIsGravityEnd(int c, int r)
    {
        foreach (var node in _endGravityInfoList)
            if (node.col == c && node.row == r)
                return true;
        return false;
    }

    static void InitDropPosByGravity()
    {
        var sources = QvMapData.Instance.dropGravityInfoList;
        sources.Clear();
        sources.AddRange(Nodes.Values.Where(static node => node is { pre: null, atEdge: true, drop: true }));
    }

    void InitEndPosByGravity()
    {
        _endGravityInfoList.Clear();
        _endGravityInfoList.AddRange(Nodes.Values.Where(static node => node is { next: null, dragonEnd: true }));
    }

    bool IsRefilledFromOutside(GravityInfo node) => !HaveArriveTeleporter(node.col, node.row) && !HaveSpawn(node.col, node.row);

    eleDir DirectionAt(int c, int r) => QvMapData.Instance.GetGravityInfo(c, r)?.dir ?? eleDir.down;

    GravityInfo? AddGravityInfo(int c, int r, int pBottom, int pTop)
    {
        var arrow = config.GetItemConfigInGird(itemDataType.gravity, c, r)
            ?? (config.IsBoardCell(c, r) ? N_ItemConfigs.Instance.GetItemConfig(GameDefine.GRAVITY_DOWN_ID) : null);
        if (arrow is not { itemType: itemType.GRAVITY })
            return null;

        var key = Utils.Coordinate2Int(c, r);
        if (!Nodes.TryGetValue(key, out var node))
        {
            node = new GravityInfo(c, r, (eleDir)arrow.lev)
            {
                drop = GetExValue(c, r, itemDataType.gravity, DropFlag) != 0,
                dragonEnd = GetExValue(c, r, itemDataType.gravity, DragonEndFlag) != 0,
            };
            Nodes.Add(key, node);
        }

        if (node.pre is not null)
            return node;

        var step = ChainItemInfo.GetPreOffet(node.dir);
        var (feedingCol, feedingRow) = (c + step.x, r + step.y);
        if (feedingCol < 0 || feedingCol >= col || feedingRow < pBottom || feedingRow > pTop || !config.visibleBox.Contains(feedingCol, feedingRow))
        {
            node.atEdge = true;
            return node;
        }

        var feeding = Nodes.TryGetValue(Utils.Coordinate2Int(feedingCol, feedingRow), out var known)
            ? known
            : AddGravityInfo(feedingCol, feedingRow, pBottom, pTop);
        if (feeding is not null)
        {
            node.pre = feeding;
            feeding.next = node;
        }

        return node;
    }
}
