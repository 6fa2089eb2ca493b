namespace VoZurovaRevevo.Triple;

/// <summary>Draws the floor of the board: a tile for each cell and a frame around them.</summary>
public sealed class LevelBackgroundDisplay
{
    /// <summary>The object that holds all tiles, if the scene has one.</summary>
    public const string Container = "CellBackgroundContainer";

    const float Depth = 1;

    /// <summary>The places in <see cref="cellBackground"/>.</summary>
    const int Even = 0, Odd = 1, SeeThrough = 2, Filler = 3;

    readonly List<SceneObject?> _backgroundNodeList = [];
    readonly List<SceneObject> _notransGoList = [];
    readonly List<SceneObject> _fillers = [];
    readonly RegionOutline _frame;
    LevelData _levData = new();
    SceneObject? CellBgParent;

    public LevelBackgroundDisplay() => _frame = new RegionOutline(BoardTiles.Frame, GetNode);

    /// <summary>The templates of the tiles: even cells, odd cells, see-through cells and single holes. An editor sets its own.</summary>
    public IReadOnlyList<Template?> cellBackground { get; set; } = [];

    /// <summary>Takes the game's own tiles, which are also drawn when nobody has set any.</summary>
    public void Init() => cellBackground = [.. BoardTiles.Keys.Select(EngineAssetManager.Instance.GetTemplate)];

    /// <summary>Draws the board anew. The answer holds the tile of each cell, column by column; null where nothing can lie.</summary>
    public IReadOnlyList<SceneObject?> CreateBackGround(LevelData levelData, bool inEditor)
    {
        if (cellBackground.Count == 0)
            Init();
        _levData = levelData;
        CellBgParent = World.Current.Scenes.Find(Container);
        CreateMain(inEditor);
        CreateBorder();
        if (!inEditor)
            PlayNewSceneObjs.instance?.GameCamera?.Get<PartFrame>()?.HasFloor = HasFloor;
        return _backgroundNodeList;
    }

    /// <summary>Shows or hides the tiles of the board cells with their frame.</summary>
    public void ShowHide(bool visible)
    {
        foreach (var node in _backgroundNodeList)
            if (node is not null)
                node.Active = visible;
    }

    public void ClearAllNode()
    {
        _frame.Clear();
        foreach (var node in _backgroundNodeList)
            node?.Destroy();
        foreach (var node in _notransGoList)
            node.Destroy();
        foreach (var node in _fillers)
            node.Destroy();
        _backgroundNodeList.Clear();
        _notransGoList.Clear();
        _fillers.Clear();
    }

    /// <summary>The tile of a board cell; null for any other, and outside the level.</summary>
    public SceneObject? GetNode(int column, int row) => _levData.config.IsOnGrid(column, row) ? _backgroundNodeList[row + column * _levData.row] : null;

    void CreateMain(bool inEditor)
    {
        ClearAllNode();
        for (var column = 0; column < _levData.col; column++)
        {
            for (var row = 0; row < _levData.row; row++)
            {
                var type = _levData.GetCellType(column, row);
                var tile = CreateBackground(column, row, type);
                if (type == cellType.NONE_TRANS && tile is not null)
                    _notransGoList.Add(tile);
                _backgroundNodeList.Add(type == cellType.NONE_TRANS ? null : tile);
                if (!inEditor && CreateNoneBackground(column, row) is { } filler)
                    _fillers.Add(filler);
            }
        }
    }

    void CreateBorder()
    {
        for (var column = 0; column < _levData.col; column++)
            for (var row = 0; row < _levData.row; row++)
                if (GetNode(column, row) is { } tile)
                    _frame.Surround(column, row, tile);
    }

    SceneObject? CreateBackground(int column, int row, cellType type) => type switch
    {
        cellType.NONE => null,
        cellType.NONE_TRANS => Create(SeeThrough, column, row),
        _ => Create((column + row) % 2 == 0 ? Even : Odd, column, row),
    };

    /// <summary>The tile that fills a single gap; null for any other cell.</summary>
    SceneObject? CreateNoneBackground(int column, int row) => IsHole(column, row) ? Create(Filler, column, row) : null;

    bool HasFloor(int column, int row) => _levData.GetCellType(column, row) != cellType.NONE || IsHole(column, row);

    /// <summary>Whether the cell is a single gap within the board.</summary>
    bool IsHole(int column, int row)
    {
        if (_levData.GetCellType(column, row) != cellType.NONE)
            return false;
        foreach (var (dx, dy) in GameDefine.NEIGHBOR_OFFSET)
            if (_levData.GetCellType(column + dx, row + dy) == cellType.NONE)
                return false;
        return true;
    }

    SceneObject? Create(int tile, int column, int row)
    {
        if (SceneObject.From(cellBackground[tile], CellBgParent, new Vector3(column, row, Depth)) is not { } made)
            return null;
        var cell = made.Get<CellBackgroundControl>();
        cell?.setColumn(column);
        cell?.setRow(row);
        return made;
    }
}
