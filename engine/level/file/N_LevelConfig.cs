namespace VoZurovaRevevo.Triple;

/// <summary>One level as its file holds it: what lies in which layer of which cell, and what the level asks for.</summary>
/// <remarks>Play only asks it; the editor changes it in place and writes it back.</remarks>
public sealed partial class N_LevelConfig
{
    /// <summary>An empty level without size, base settings or targets.</summary>
    public N_LevelConfig()
    {
    }

    /// <summary>A new level for the editor; the size must be one that <see cref="IsValidSize"/> accepts.</summary>
    public N_LevelConfig(int pId, int pCol, int pRow)
    {
        if (!IsValidSize(pCol, pRow))
            throw new ArgumentOutOfRangeException(nameof(pCol), $"A level can't have {pCol} x {pRow} cells.");

        id = pId;
        col = pCol;
        row = pRow;
        baseConfig = new N_LevBaseConfig();
        ResetItems(resetGird: true);
        targetList = [];
    }

    public int id { get; set; }

    /// <summary>The layout of the extra values; older ones are turned into it when they are read.</summary>
    public int version => GameDefine.CONFIG_FORMAT_VERSION;

    public int col { get; private set; }

    /// <summary>The number of rows; row 0 is the lowest.</summary>
    public int row { get; private set; }

    /// <summary>Null only in a level that was neither read nor given a size.</summary>
    public N_LevBaseConfig baseConfig { get; set; } = null!;

    /// <inheritdoc cref="baseConfig"/>
    public List<N_TargetConfig> targetList { get; set; } = null!;

    /// <summary>What lies in the cells: a grid of columns and rows for each <see cref="itemDataType"/>.</summary>
    public N_ItemConfig?[][,] itemConfigDict { get; private set; } = [];

    /// <summary>The cells of each jump line in their order, by the number of the line.</summary>
    public SortedDictionary<int, List<int>> jumpLineDict { get; } = [];

    /// <summary>Extra values of cells, by <see cref="ExValueUtil.CreateKey"/> of the newest layout.</summary>
    public Dictionary<int, int> exValueDict { get; private set; } = [];

    /// <summary>The parts in which a tall level is shown.</summary>
    public List<MulDisplayInfo> mulDisplayInfo { get; } = [];

    /// <summary>What the spawners drop, by cell.</summary>
    public Dictionary<int, SpawnConfig> spawnConfigDict { get; } = [];

    /// <summary>The settings of placed elements, by layer and cell.</summary>
    public Dictionary<int, ItemConfBase> dynamicConfigDict { get; } = [];

    /// <summary>The smallest rectangle that holds all board cells.</summary>
    public QvRect visibleBox { get; private set; } = new();

    /// <summary>For each cell of an element that takes several, the list of them all.</summary>
    public Dictionary<int, List<int>> linkGirdsDict { get; } = [];

    public static bool IsValidSize(int col, int row) => col is >= 1 and <= GameDefine.CACHE_COL && row is >= 1 and <= GameDefine.CACHE_ROW;

    /// <summary>The key of a layer of a cell.</summary>
    public static int LinkGirds_GetId(itemDataType layer, int col, int row) => Utils.MakeId((int)layer, col, row);

    public static void LinkGirds_GetCoordnate(int value, out int col, out int row) => (col, row) = (value / 100 % 100, value % 100);

    /// <summary>What lies in a layer of a cell; null for nothing and off the grid.</summary>
    public N_ItemConfig? GetItemConfigInGird(itemDataType layer, int c, int r) => IsOnGrid(c, r) ? itemConfigDict[(int)layer][c, r] : null;

    public N_ItemConfig? CheckItemInGird(itemDataType layer, int c, int r) => GetItemConfigInGird(layer, c, r);

    public bool IsOnGrid(int c, int r) => (uint)c < (uint)col && (uint)r < (uint)row;

    public cellType GetCellType(int c, int r) => (cellType)(GetItemConfigInGird(itemDataType.fixBackground, c, r)?.lev ?? 0);

    /// <summary>Whether pieces can lie in the cell.</summary>
    public bool IsBoardCell(int c, int r) => GetCellType(c, r) is cellType.NOINT or cellType.HAS_ITEM;

    /// <summary>The number of board cells.</summary>
    public int GetVisibleGirdCount()
    {
        var count = 0;
        for (var c = 0; c < col; c++)
            for (var r = 0; r < row; r++)
                if (IsBoardCell(c, r))
                    count++;
        return count;
    }

    /// <summary>An extra value of a layer of a cell, or -1.</summary>
    public int GetExValue(int c, int r, itemDataType layer, int index) =>
        exValueDict.GetValueOrDefault(ExValueUtil.CreateKey(layer, c, r, index, GameDefine.CONFIG_FORMAT_VERSION), ExValueUtil.Absent);

    /// <summary>Whether the level is shown in parts.</summary>
    public bool IsMulDisplay() => mulDisplayInfo.Count > 0;

    /// <summary>Whether the cell belongs to a bigger element whose own cell is another.</summary>
    public bool IsPlaceHolder(itemDataType layer, int c, int r) => GetItemConfigInGird(layer, c, r) is { isPlaceHolder: true };

    /// <summary>Where pieces fall from here; down when the cell does not say.</summary>
    public eleDir GetGravityDir(int c, int r) => (eleDir)(GetItemConfigInGird(itemDataType.gravity, c, r)?.lev ?? 0);

    /// <summary>Whether nothing on the board feeds the cell, so that a spawner makes sense here.</summary>
    public bool CanSpawnPoint(int c, int r)
    {
        if (!IsOnGrid(c, r))
            return false;
        var step = ChainItemInfo.GetPreOffet(GetGravityDir(c, r));
        return !IsOnGrid(c + step.x, r + step.y)
            || GetItemConfigInGird(itemDataType.fixBackground, c + step.x, r + step.y) is { lev: (int)cellType.NONE };
    }

    /// <summary>The colour of the jewel in a cell: the empty text for any other element, null for none.</summary>
    public string? GetJewelColor(int c, int r) =>
        GetItemConfigInGird(itemDataType.middileJewel, c, r) is { } item ? GameEnumFunc.GetStrByItemType(item.itemType) : null;

    /// <summary>The kinds of element that the level holds or drops, each once.</summary>
    public List<itemType> GetLevelItemTypes()
    {
        var types = new List<itemType>();
        for (var c = 0; c < col; c++)
        {
            for (var r = 0; r < row; r++)
            {
                if (GetItemConfigInGird(itemDataType.middileJewel, c, r) is not { } item)
                    continue;
                AddType(types, item.itemType);
                // A nest throws eggs.
                if (item.itemType == itemType.NEST)
                    AddType(types, itemType.DRAGON);
            }
        }

        foreach (var spawner in spawnConfigDict.Values)
        {
            foreach (var itemId in spawner.itemIdList)
                AddTypeOf(types, itemId);
            foreach (var element in spawner.eleList)
                AddTypeOf(types, element.itemID);
        }

        return types;
    }

    /// <summary>How much sewage there is to clear: what lies there and the tanks that still hold some.</summary>
    public int GetSewageTargetCount()
    {
        var count = 0;
        for (var c = 0; c < col; c++)
        {
            for (var r = 0; r < row; r++)
            {
                if (GetItemConfigInGird(itemDataType.middileJewel, c, r) is { itemType: itemType.SEWAGETANK })
                    count++;
                if (GetItemConfigInGird(itemDataType.bottomJewel, c, r) is { itemType: itemType.SEWAGE })
                    count++;
            }
        }

        return count == 0 ? 0 : Math.Min(count, GetVisibleGirdCount());
    }

    /// <summary>Finds the box of the board cells anew; a level that was edited needs it before play.</summary>
    public void InitVisibleBox()
    {
        int left = col, right = -1, bottom = row, top = -1;
        for (var c = 0; c < col; c++)
        {
            for (var r = 0; r < row; r++)
            {
                if (!IsBoardCell(c, r))
                    continue;
                (left, right) = (Math.Min(left, c), Math.Max(right, c));
                (bottom, top) = (Math.Min(bottom, r), Math.Max(top, r));
            }
        }

        visibleBox = right < 0 ? new QvRect(0, 0, col, row) : new QvRect(left, bottom, right - left + 1, top - bottom + 1);
    }

    static void AddType(List<itemType> types, itemType type)
    {
        if (!types.Contains(type))
            types.Add(type);
    }

    static void AddTypeOf(List<itemType> types, int itemId)
    {
        if (N_ItemConfigs.Instance.GetItemConfig(itemId) is { } item)
            AddType(types, item.itemType);
    }
}
