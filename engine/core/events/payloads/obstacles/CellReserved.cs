namespace VoZurovaRevevo.Core;

/// <summary>Whether a cell is kept free for something that is thrown there.</summary>
public readonly record struct CellReserved(int column, int row, bool reserved) : IPayload<CellReserved>
{
    public static CellReserved? Read(object? param) =>
        param is object?[] and [int column, int row, bool reserved] ? new(column, row, reserved) : null;
}
