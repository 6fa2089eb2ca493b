namespace VoZurovaRevevo.Triple;

/// <summary>Lies under the piece of a cell, and breaks when that is hit.</summary>
public class EleIce : UnderGroundEle
{
    public void SetLocation(int column, int row) => (this.column, this.row) = (column, row);
}
