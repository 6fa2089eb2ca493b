namespace VoZurovaRevevo.Core;

/// <summary>A piece that changes its cell.</summary>
public readonly record struct JewelStep(Qv_Jewel jewel, int fromColumn, int fromRow, int column, int row) : IPayload<JewelStep>, IRaisedPayload
{
    public object?[] Values => [jewel, fromColumn, fromRow, column, row];

    public static JewelStep? Read(object? param) =>
        param is object?[] and [Qv_Jewel jewel, int fromColumn, int fromRow, int column, int row]
            ? new(jewel, fromColumn, fromRow, column, row)
            : null;
}
