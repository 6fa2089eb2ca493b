namespace VoZurovaRevevo.Core;

/// <summary>A snail or squirrel that comes down on an obstacle, which may be gone by now.</summary>
public readonly record struct MoverOnBlock(QvVector2Int from, QvVector2Int to, Block mover, Block? block) : IPayload<MoverOnBlock>, IRaisedPayload
{
    public object?[] Values => [from.x, from.y, to.x, to.y, mover, block];

    public static MoverOnBlock? Read(object? param) =>
        param is object?[] and [int column, int row, int toColumn, int toRow, Block mover, (null or Block) and var block]
            ? new(new(column, row), new(toColumn, toRow), mover, block as Block)
            : null;
}
