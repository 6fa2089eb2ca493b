namespace ZintaroTools;

/// <content>The grid, the shade over what is not in view, and the outline of what the brush would paint.</content>
public sealed partial class Tool_GameDisplay
{
    /// <summary>Thin and pale: the grid shows on holes too, and does not cut big elements apart.</summary>
    const float GridWidth = 0.032f;

    /// <summary>Above the tiles, the frame, paths and belts, but below a spawner that stands over the highest row in view.</summary>
    const int ShadeOrder = 50;

    static readonly Color GridColor = new(0.69f, 0.64f, 1, 0.2f), Fits = new(0, 1, 0, 1), Refused = new(1, 0, 0, 1);
    static readonly Color Shade = EditorLayout.BoardGround with { A = 0.8f };
    static readonly Vector2 HalfCell = new(0.5f);

    readonly List<SceneObject> _shades = [];

    bool _showsGrid = true;

    public List<SceneObject> _lineList { get; } = [];

    /// <summary>The outline's four sides, or none.</summary>
    public List<SceneObject> _itemGirdList { get; } = [];

    static void Erase(List<SceneObject> lines)
    {
        lines.ForEach(static line => line.Destroy());
        lines.Clear();
    }

    /// <summary>Its ends are the lower left corners of these cells.</summary>
    static SceneObject Line(int fromCol, int fromRow, int toCol, int toRow, Color color) =>
        VoZurovaRevevo.Core.Draw.DrawLine(new Vector2(fromCol, fromRow) - HalfCell, new Vector2(toCol, toRow) - HalfCell, color, Layers.UI, Layers.Effect);

    void DrawGrid()
    {
        Erase(_lineList);
        for (var col = 0; col <= _levConfig.col; col++)
            _lineList.Add(Line(col, 0, col, _levConfig.row, GridColor));
        for (var row = 0; row <= _levConfig.row; row++)
            _lineList.Add(Line(0, row, _levConfig.col, row, GridColor));
        _lineList.ForEach(static line => line.Get<LineView>()!.Width = GridWidth);
        ShowGrid(_showsGrid);
    }

    /// <summary>The rows out of view have tiles but show no pieces. In the dark they don't look like empty ones.</summary>
    void ShadeRowsOutOfView()
    {
        Erase(_shades);
        Cover(0, _viewBottm);
        Cover(_viewTop + 1, _levConfig.row);

        void Cover(int from, int to)
        {
            if (from >= to)
                return;
            // One line, as wide as the rows are high, and long enough for the board's frame.
            var middle = (from + to - 1) / 2f;
            var line = VoZurovaRevevo.Core.Draw.DrawLine(new Vector2(-1, middle), new Vector2(_levConfig.col, middle), Shade, Layers.UI, Layers.GameBoard);
            var view = line.Get<LineView>()!;
            view.Width = to - from;
            view.Order = ShadeOrder;
            _shades.Add(line);
        }
    }

    void ShowGrid(bool visible)
    {
        _showsGrid = visible;
        _lineList.ForEach(line => line.Active = visible);
    }

    void DrawOutline(BrushFootprint footprint)
    {
        Erase(_itemGirdList);
        var (start, girds, fits, layer) = footprint;
        if (!_levConfig.IsOnGrid(start.x, start.y) || girds.Length == 0)
            return;

        var span = DataProcess.GetRect(girds);
        var (left, bottom) = (start.x + (int)span.x, start.y + (int)span.y);
        var (right, top) = (left + (int)span.width + 1, bottom + (int)span.height + 1);
        var isInside = _levConfig.IsOnGrid(left, bottom) && _levConfig.IsOnGrid(right - 1, top - 1);
        var color = fits && isInside && !_levConfig.IsPlaceHolder(layer, start.x, start.y) ? Fits : Refused;
        _itemGirdList.AddRange(
            Line(left, bottom, right, bottom, color), Line(left, top, right, top, color),
            Line(left, top, left, bottom, color), Line(right, top, right, bottom, color));
    }
}
