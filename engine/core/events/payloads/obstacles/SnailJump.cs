namespace VoZurovaRevevo.Core;

/// <summary>A snail that enters a cell, and whether it leaves a special piece behind.</summary>
public readonly record struct SnailJump(QvVector2Int from, QvVector2Int to, Block snail, bool leavesSpecial) : IPayload<SnailJump>, IRaisedPayload
{
    public object?[] Values => [from.x, from.y, to.x, to.y, snail, leavesSpecial];

    public static SnailJump? Read(object? param) =>
        param is object?[] and [int column, int row, int toColumn, int toRow, Block snail, bool leavesSpecial]
            ? new(new(column, row), new(toColumn, toRow), snail, leavesSpecial)
            : null;
}
