namespace VoZurovaRevevo.Triple;

/// <summary>A piece of lawn.</summary>
public sealed class EleLeavesSpread : Component
{
    public int column { get; private set; }
    public int row { get; private set; }

    public void SetLocation(int column, int row) => (this.column, this.row) = (column, row);
}
