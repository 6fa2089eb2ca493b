namespace VoZurovaRevevo.Triple;

/// <summary>Remembers the cell of a background tile.</summary>
public sealed class CellBackgroundControl : Component
{
    int column, row;

    public int getColumn() => column;

    public int getRow() => row;

    public void setColumn(int value) => column = value;

    public void setRow(int value) => row = value;
}
