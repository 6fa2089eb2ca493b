namespace VoZurovaRevevo.Core;

/// <summary>An obstacle that takes a cell after some seconds.</summary>
public readonly record struct BlockAtCellLater(Block block, int column, int row, float delay) : IPayload<BlockAtCellLater>
{
    public static BlockAtCellLater? Read(object? param) =>
        param is object?[] and [Block block, int column, int row, float delay] ? new(block, column, row, delay) : null;
}
