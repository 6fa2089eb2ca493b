namespace VoZurovaRevevo.Triple;

/// <content>The objects that stand on the board from its start: spawners, ropes, covers, arrows and masks.</content>
public sealed partial class LevelData
{
    /// <summary>How far a spawner stands from its cell.</summary>
    const float SpawnerDistance = 0.8f;

    const string DropMask = "dropMask";

    SceneObject? _dropMaskRoot;

    /// <summary>Raised for each element that lies under the pieces of a cell.</summary>
    public event OnCreateUnderGroundEvent? OnCreateUnderGround;

    public delegate void OnCreateUnderGroundEvent(N_ItemConfig itemconfig, int col, int row);

    /// <summary>The spawners, by cell.</summary>
    public OrderedDictionary<int, Spawn> spawnDict { get; } = [];

    /// <inheritdoc cref="QvMapData.ropeDict"/>
    public Dictionary<int, Rope> ropeDict => QvMapData.Instance.ropeDict;

    /// <summary>The arrows that show where eggs leave the board.</summary>
    public List<BananaArrowControl> dragonDropArrowList { get; } = [];

    public bool HaveSpawn(int c, int r) => spawnDict.ContainsKey(Utils.Coordinate2Int(c, r));

    public BananaArrowControl? GetDragonDropArrow(int c, int r) => dragonDropArrowList.Find(arrow => arrow.column == c && arrow.row == r);

    /// <summary>How far a picture that points down is turned to point this way.</summary>
    public static float AngleOf(eleDir dir) => dir switch
    {
        eleDir.up => 180,
        eleDir.right => 90,
        eleDir.left => -90,
        _ => 0,
    };

    static SceneObject? Place(string template, float x, float y) =>
        template.Length == 0 ? null : SceneObject.From(AssetLoader.LoadTemplate(template), at: new Vector3(x, y, 0));

    void InitSpawns(int m, int n, N_ItemConfig record)
    {
        var spawner = new Spawn { dir = DirectionAt(m, n) };
        spawner.Set(m, n, record.spawnConfig);
        if (spawner.show)
        {
            var step = ChainItemInfo.GetPreOffet(spawner.dir);
            spawner.go = Place(record.templateName, m + SpawnerDistance * step.x, n + SpawnerDistance * step.y);
            if (spawner.go is not null)
                spawner.go.Rotation = AngleOf(spawner.dir);
            spawner.UpdateShowGo();
        }

        spawnDict[Utils.Coordinate2Int(m, n)] = spawner;
    }

    void InitRope(N_ItemConfig record, int m, int n)
    {
        if (record.itemType != itemType.ROPE)
            return;

        var isHorizontal = record.dataType == itemDataType.ropeHorizontal;
        var made = Place(record.templateName, m, n) ?? new SceneObject("rope") { Position = new(m, n, 0) };
        if (!isHorizontal)
            made.LocalRotation = -90;
        var rope = made.GetOrAdd<Rope>();
        rope.Init(isHorizontal, m, n, record.lev, record.externdValue);
        if (isHorizontal)
            rope.SetHorizontalEnd(left: H(m - 1, n), leftUp: V(m - 1, n + 1), leftDown: V(m - 1, n), right: H(m + 1, n), rightUp: V(m, n + 1), rightDown: V(m, n));
        else
            rope.SetVerticalEnd(up: V(m, n + 1), upLeft: H(m, n), upRight: H(m + 1, n), down: V(m, n - 1), downLeft: H(m, n - 1), downRight: H(m + 1, n - 1));
        ropeDict[Utils.RopeCoordinate2Int(m, n, isHorizontal)] = rope;

        bool H(int c, int r) => config.GetItemConfigInGird(itemDataType.ropeHorizontal, c, r) is not null;
        bool V(int c, int r) => config.GetItemConfigInGird(itemDataType.ropeVertical, c, r) is not null;
    }

    void InitCover(int m, int n, N_ItemConfig record)
    {
        if (!record.isPlaceHolder && Place(record.templateName, m, n) is { } made)
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_ADD_COVER_SCENEOBJECT, new CoverAtCell(made, m, n, record));
    }

    /// <summary>Shows where eggs leave the board, if the level has any.</summary>
    void InitDragonEnd()
    {
        if (GetDragonCount() < 1)
            return;
        foreach (var end in _endGravityInfoList)
            if (!QvMapData.Instance.HaveTeleportesEntrance(end.col, end.row))
                CreateDragonArrow(end);
    }

    void CreateDragonArrow(GravityInfo end)
    {
        var step = ChainItemInfo.GetNextOffset(end.dir);
        if (Place(BananaArrowControl.Key, end.col + step.x, end.row + step.y) is not { } made)
            return;
        made.Rotation = AngleOf(end.dir);
        EntryArrows.LiftAtEndOfPart(this, made, end.row + step.y);
        var arrow = made.Get<BananaArrowControl>()!;
        arrow.column = end.col;
        arrow.row = end.row;
        dragonDropArrowList.Add(arrow);
    }

    void ClearDragonArrows()
    {
        foreach (var arrow in dragonDropArrowList)
            arrow.Object.Destroy();
        dragonDropArrowList.Clear();
    }

    /// <summary>Hides new pieces until they enter the board.</summary>
    void AddDropMask()
    {
        foreach (var spawner in spawnDict.Values)
            Mask(spawner.col, spawner.row, spawner.dir);
        foreach (var source in QvMapData.Instance.dropGravityInfoList)
            if (IsRefilledFromOutside(source))
                Mask(source.col, source.row, source.dir);

        void Mask(int c, int r, eleDir dir)
        {
            var step = ChainItemInfo.GetPreOffet(dir);
            _dropMaskRoot ??= new SceneObject("DropMaskRoot");
            if (SceneObject.From(EngineAssetManager.Instance.GetTemplate(DropMask), _dropMaskRoot) is { } made)
                made.Position = new Vector3(c + step.x, r + step.y, made.Position.Z);
        }
    }
}
