namespace VoZurovaRevevo.Triple;

/// <summary>Remembers the cell of a background tile.</summary>
public sealed class CellBackgroundControl : Component
{
    public int column { get; set; }
    public int row { get; set; }
}
