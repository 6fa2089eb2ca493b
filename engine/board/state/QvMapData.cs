namespace VoZurovaRevevo.Triple;

/// <summary>The state of the level in play, which the turn, the pieces, the obstacles and the header share.</summary>
public sealed partial class QvMapData : Singleton<QvMapData>
{
    /// <summary>The level in play.</summary>
    public N_LevelConfig levConfig { get; set; } = new();

    /// <summary>The cells behind a ghost wall.</summary>
    public bool[,] ghostWallCover { get; } = new bool[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];

    /// <summary>Where the pieces of each cell fall, by cell key, in the order in which the ways were built.</summary>
    public OrderedDictionary<int, GravityInfo> gravityDict { get; } = [];

    /// <summary>The ropes, by <see cref="Utils.RopeCoordinate2Int"/>.</summary>
    public Dictionary<int, Rope> ropeDict { get; } = [];

    /// <summary>How far the level's targets are, in their order.</summary>
    public OrderedDictionary<TargetType, LevelTargetInfo> targetInfoDict { get; } = [];

    public PenguinLocation[,] PenguinCoverMap { get; } = new PenguinLocation[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];

    /// <summary>What lies under the pieces.</summary>
    public UnderGroundEle?[,] underGroundMap { get; set; } = new UnderGroundEle?[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];

    /// <summary>The cells at which new pieces enter.</summary>
    public List<GravityInfo> dropGravityInfoList { get; } = [];

    public int id { get; private set; }
    public int col { get; private set; }
    public int row { get; private set; }

    /// <summary>The lowest row that is shown.</summary>
    public int bottom { get; set; }

    /// <summary>The highest row that is shown.</summary>
    public int top { get; set; }

    /// <summary>Takes a new level in; what the turn keeps is reset by <see cref="Reset"/>.</summary>
    public void Init(int pId, int c, int r)
    {
        id = pId;
        col = c;
        row = r;
        ropeDict.Clear();
        gravityDict.Clear();
        // A level that is left while a snail jumps leaves its locks behind.
        _jumperLockGirdDict.Clear();
        Array.Clear(PenguinCoverMap);
        enableNoContinuousDrop = false;
        _lastDropColor.Clear();
    }

    public bool IsOnBoard(int c, int r) => (uint)c < (uint)col && (uint)r < (uint)row;

    public cellType GetCellType(int c, int r) => levConfig.GetCellType(c, r);

    /// <summary>Whether nothing can ever lie in the cell.</summary>
    public bool IsEmpty(int c, int r) => !levConfig.IsBoardCell(c, r);

    /// <summary>Whether pieces vanish here and come out elsewhere.</summary>
    public bool HaveTeleportesEntrance(int c, int r) =>
        levConfig.GetItemConfigInGird(itemDataType.drop, c, r) is { itemType: itemType.TELEPORTER, lev: 0 }
        || levConfig.GetItemConfigInGird(itemDataType.trans, c, r) is { itemType: itemType.TELEPORTER, lev: 0 or 2 };

    public GravityInfo? GetGravityInfo(int c, int r) => gravityDict.TryGetValue(Utils.Coordinate2Int(c, r), out var node) ? node : null;

    /// <summary>Whether the level's file names a target of this kind.</summary>
    public bool CheckTarget(TargetType tt)
    {
        foreach (var target in QvMapDataDelegate.Instance.GetLevelHander()?.levConfig?.targetList ?? [])
            if (target.targetId == GameDefine.TARGET_ID_OFFSET + (int)tt)
                return true;
        return false;
    }

    /// <summary>Whether the level in play counts a target of this kind.</summary>
    public bool IsLevelType(TargetType t) => targetInfoDict.ContainsKey(t);

    /// <summary>The first targets that are not reached, as windows and reports of a lost level tell them.</summary>
    public IEnumerable<LevelTargetInfo> MissedTargets() => targetInfoDict.Values.Where(static target => !target.IsComplete()).Take(Level.MostTargets);

    public PenguinLocation GetPenguinCoverAtLocation(int c, int r) => IsOnBoard(c, r) ? PenguinCoverMap[c, r] : default;

    public UnderGroundEle? GetUnderGroundAtLocation(int c, int r) => IsOnBoard(c, r) ? underGroundMap[c, r] : null;

    public void SetUnderGroundAtLocation(int c, int r, UnderGroundEle? ele)
    {
        if (IsOnBoard(c, r))
            underGroundMap[c, r] = ele;
    }

    /// <summary>The piece in a cell, if the player can see it.</summary>
    public Qv_Jewel? GetJewelInView(int c, int r) =>
        QvMapDataDelegate.Instance.PoolManager_GetJewelAtCoordination(c, r, true) is { inView: true } jewel ? jewel : null;

    /// <summary>What covers a cell, if the player can see it.</summary>
    public Block? GetTopBlockAtLocationInView(int c, int r) =>
        QvMapDataDelegate.Instance.Level_GetTopBlockAtLocation(c, r) is { inView: true } block ? block : null;

    /// <summary>Whether a blast here carries lawn; in a level without lawn it counts as if it did.</summary>
    public bool GetLeavesSpreadAtLocationBomb(int column, int row)
    {
        var hooks = QvMapDataDelegate.Instance;
        return hooks.GetLeavesSpreadNumHander() < 1 || hooks.Level_GetLeavesSpreadAtLocation(column, row);
    }

    /// <summary>Whether a ghost wall hides the cell; cells off the grid are never hidden.</summary>
    internal bool IsBehindGhostWall(int c, int r) =>
        (uint)c < GameDefine.CACHE_COL && (uint)r < GameDefine.CACHE_ROW && ghostWallCover[c, r];
}
