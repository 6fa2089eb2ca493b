namespace VoZurovaRevevo.Core;

/// <summary>A pair of whole numbers; on the board x is the column and y the row.</summary>
public record struct QvVector2Int(int x, int y)
{
    /// <summary>The cell in which a place of the board lies; whole numbers are the middles of cells.</summary>
    public static QvVector2Int CellAt(float x, float y) => new((int)MathF.Floor(x + 0.5f), (int)MathF.Floor(y + 0.5f));

    public void Set(int x, int y) => (this.x, this.y) = (x, y);
}
