namespace VoZurovaRevevo.Core;

/// <summary>A pair of whole numbers; on the board x is the column and y the row.</summary>
public record struct QvVector2Int(int x, int y)
{
    public void Set(int x, int y) => (this.x, this.y) = (x, y);
}
