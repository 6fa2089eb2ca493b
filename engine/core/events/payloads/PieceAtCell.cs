using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Core;

/// <summary>A kind of element that is laid into a cell.</summary>
public readonly record struct PieceAtCell(itemType type, int column, int row) : IPayload<PieceAtCell>
{
    public static PieceAtCell? Read(object? param) =>
        param is object?[] and [itemType type, int column, int row] ? new(type, column, row) : null;
}
