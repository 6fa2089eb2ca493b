namespace VoZurovaRevevo.Triple;

/// <summary>Frames one region of cells, such as a field of soil.</summary>
public sealed class BorderDisplay
{
    readonly SceneObject?[,] eleArray = new SceneObject?[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];
    readonly RegionOutline _outline;
    bool _ownsAnchors;

    public BorderDisplay() => _outline = new RegionOutline(SoilBorder.Pieces, GetNode);

    /// <summary>Frames the cells of these obstacles; the pieces go with them.</summary>
    public void Create(IEnumerable<Block> blocks)
    {
        SetEleArray(blocks);
        CreateBorder();
    }

    /// <summary>Frames these cells.</summary>
    public void Create(IEnumerable<QvVector2Int> cells)
    {
        SetEleArray(cells);
        CreateBorder();
    }

    /// <summary>Removes the frame, and leaves the obstacles that it stood around.</summary>
    public void Reset()
    {
        _outline.Clear();
        if (_ownsAnchors)
            foreach (var anchor in eleArray)
                anchor?.Destroy();
        Array.Clear(eleArray);
        _ownsAnchors = false;
    }

    public void Show(bool show) => _outline.Show(show);

    /// <summary>What stands for a cell of the region; null outside it.</summary>
    public SceneObject? GetNode(int column, int row) =>
        (uint)column < GameDefine.CACHE_COL && (uint)row < GameDefine.CACHE_ROW ? eleArray[column, row] : null;

    /// <summary>The template for a side, by its degrees from the right one.</summary>
    public static string GetEdgePrefab(int rotation) => rotation switch { 0 or 180 => SoilBorder.Beside, 90 => SoilBorder.Top, _ => SoilBorder.Bottom };

    /// <summary>The template for an outer corner, by its degrees from the top right one.</summary>
    public static string GetOutCornerPrefab(int rotation) => rotation is 0 or 90 ? SoilBorder.OuterTop : SoilBorder.OuterBottom;

    void SetEleArray(IEnumerable<Block> blocks)
    {
        Reset();
        foreach (var block in blocks)
            eleArray[block.column, block.row] = block.Object;
    }

    void SetEleArray(IEnumerable<QvVector2Int> cells)
    {
        Reset();
        _ownsAnchors = true;
        foreach (var cell in cells)
            eleArray[cell.x, cell.y] ??= new SceneObject($"soilboarder {cell.x}-{cell.y}") { LocalPosition = new(cell.x, cell.y, 0) };
    }

    void CreateBorder()
    {
        for (var column = 0; column < GameDefine.CACHE_COL; column++)
            for (var row = 0; row < GameDefine.CACHE_ROW; row++)
                if (eleArray[column, row] is { } anchor)
                    _outline.Surround(column, row, anchor);
    }
}
