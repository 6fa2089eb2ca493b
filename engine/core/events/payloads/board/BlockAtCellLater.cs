namespace VoZurovaRevevo.Core;

/// <summary>The obstacle that a cell holds after some seconds, or none.</summary>
public readonly record struct BlockAtCellLater(Block? block, int column, int row, float delay) : IPayload<BlockAtCellLater>, IRaisedPayload
{
    public object?[] Values => [block, column, row, delay];

    public static BlockAtCellLater? Read(object? param) =>
        param is object?[] and [(null or Block) and var block, int column, int row, float delay] ? new(block as Block, column, row, delay) : null;
}
