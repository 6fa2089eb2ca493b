namespace VoZurovaRevevo.Triple;

/// <content>What stands on the cells besides the pieces. Whoever changes it tells <see cref="MoveDesData"/>.</content>
public sealed partial class Level
{
    readonly Block?[,] _blockMap = new Block?[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];
    readonly Block?[,] _topBlockMap = new Block?[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];
    readonly Qv_Ghost?[,] _ghostMap = new Qv_Ghost?[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];
    readonly bool[,] _trophyRejectFlagMap = new bool[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];

    /// <summary>The cells that an obstacle moves to.</summary>
    readonly HashSet<int> _delaySetBlockCache = [];

    /// <summary>The marks on cells without a piece that missiles fly to, by cell key.</summary>
    public Dictionary<int, FakeJewel> fakeGoDict { get; } = [];

    public void SetBlockLocation(Block? block, int column, int row)
    {
        if (!IsOnGrid(column, row))
            return;
        DeleteLocationFromDelaySetBlockList(column, row);
        _blockMap[column, row] = block;
        MoveDesData.Instance.SetMiddleBlockMap(column, row, block is not null);
    }

    public void SetTopBlockLocation(Block? block, int col, int row)
    {
        if (!IsOnGrid(col, row))
            return;
        _topBlockMap[col, row] = block;
        MoveDesData.Instance.SetTopBlockMap(col, row, block is not null);
    }

    public void SetGhostLocation(Qv_Ghost? ghost, int column, int row)
    {
        if (!IsOnGrid(column, row))
            return;
        _ghostMap[column, row] = ghost;
        MoveDesData.Instance.SetGhostMap(column, row, ghost is not null);
    }

    /// <summary>Keeps a cell free, or not, for a piece that an obstacle threw.</summary>
    public void SetTrophyRejectFlag(int c, int r, bool flag)
    {
        if (!IsOnGrid(c, r))
            return;
        _trophyRejectFlagMap[c, r] = flag;
        MoveDesData.Instance.SetLockMap(c, r, flag);
    }

    public bool GetTrophyRejectFlag(int c, int r) => IsOnGrid(c, r) && _trophyRejectFlagMap[c, r];

    public void AddLocationToDelaySetBlockList(int c, int r) => _delaySetBlockCache.Add(Utils.Coordinate2Int(c, r));

    public void DeleteLocationFromDelaySetBlockList(int c, int r) => _delaySetBlockCache.Remove(Utils.Coordinate2Int(c, r));

    public bool IsExistDelaySetBlock(int c, int r) => _delaySetBlockCache.Contains(Utils.Coordinate2Int(c, r));

    /// <summary>Puts an element of the catalogue on the board during play.</summary>
    public void AddBlock(int id, int pCol, int pRow)
    {
        if (LevelCell.CreateItem(id, pCol, pRow, AutoTestRobot.testing)?.block is { } block)
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_SET_MAP_BLOCK, block, pCol, pRow);
    }

    static bool IsOnGrid(int c, int r) => (uint)c < GameDefine.CACHE_COL && (uint)r < GameDefine.CACHE_ROW;
}
