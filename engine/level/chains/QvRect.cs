namespace VoZurovaRevevo.Triple;

/// <summary>A rectangle of cells.</summary>
public sealed record QvRect(float x = 0, float y = 0, float width = 0, float height = 0)
{
    public float xMin => x;
    public float yMin => y;
    public float xMax => x + width;
    public float yMax => y + height;

    public bool Contains(int col, int row) => col >= xMin && col < xMax && row >= yMin && row < yMax;
}
