namespace VoZurovaRevevo.Triple;

/// <summary>Marks a cell without a piece that a missile flies to.</summary>
public sealed class FakeJewel : Component
{
    public int col { get; set; }
    public int row { get; set; }
}
