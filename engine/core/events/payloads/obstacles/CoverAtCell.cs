namespace VoZurovaRevevo.Core;

/// <summary>A cover that was built, its cell, and what the level says of it.</summary>
public readonly record struct CoverAtCell(SceneObject cover, int column, int row, N_ItemConfig record) : IPayload<CoverAtCell>, IRaisedPayload
{
    public object?[] Values => [cover, column, row, record];

    public static CoverAtCell? Read(object? param) =>
        param is object?[] and [SceneObject cover, int column, int row, N_ItemConfig record] ? new(cover, column, row, record) : null;
}
