namespace ZintaroTools;

/// <summary>Measures tables of cells.</summary>
public static class DataProcess
{
    /// <summary>The rectangle from the lowest to the highest column and row: that of one cell has no size.</summary>
    public static QvRect GetRect(IReadOnlyCollection<QvVector2Int> dataArray)
    {
        var (left, bottom) = (dataArray.Min(cell => cell.x), dataArray.Min(cell => cell.y));
        return new QvRect(left, bottom, dataArray.Max(cell => cell.x) - left, dataArray.Max(cell => cell.y) - bottom);
    }
}
