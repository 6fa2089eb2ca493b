namespace VoZurovaRevevo.Triple;

/// <summary>What a cell starts with.</summary>
public sealed partial class LevelCell(int col, int row, IReadOnlyList<ItemCreateInfo> items)
{
    public int col { get; } = col;
    public int row { get; } = row;

    /// <summary>The elements from the cover down to what lies under the piece.</summary>
    public IReadOnlyList<ItemCreateInfo> items { get; } = items;
}
