namespace VoZurovaRevevo.Core;

/// <summary>The obstacle that a cell holds from now on, or none.</summary>
public readonly record struct BlockAtCell(Block? block, int column, int row) : IPayload<BlockAtCell>
{
    public static BlockAtCell? Read(object? param) =>
        param is object?[] and [(null or Block) and var block, int column, int row] ? new(block as Block, column, row) : null;
}
