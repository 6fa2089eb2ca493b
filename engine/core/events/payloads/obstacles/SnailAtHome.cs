namespace VoZurovaRevevo.Core;

/// <summary>A snail that has jumped from a cell to a home.</summary>
public readonly record struct SnailAtHome(QvVector2Int from, Block snail, Block home) : IPayload<SnailAtHome>, IRaisedPayload
{
    public object?[] Values => [from.x, from.y, snail, home];

    public static SnailAtHome? Read(object? param) =>
        param is object?[] and [int column, int row, Block snail, Block home] ? new(new(column, row), snail, home) : null;
}
