namespace VoZurovaRevevo.Triple;

/// <summary>Covers cells, and goes elsewhere after each move.</summary>
public class EleBoss : EleBase
{
    public int curLife { get; set; }
    public int maxLife { get; set; }
    public int col { get; set; }
    public int row { get; set; }

    /// <summary>Where it goes next on a board of that size.</summary>
    public QvVector2Int GetDestination(int width, int height) => new(col, row);

    public virtual void OnHit(GameEnum.powerUpType powerup)
    {
    }

    public virtual void Move(QvVector2Int destination) => (col, row) = (destination.x, destination.y);

    /// <summary>Whether jewels of that colour hurt it.</summary>
    public virtual bool CanBeAttack(string jewelColor) => false;

    /// <summary>A jewel has reached it.</summary>
    public virtual void OnHit(string color)
    {
    }

    public virtual void Init(int m, int n, N_ItemConfig record) => (col, row, itemConfig) = (m, n, record);
}
