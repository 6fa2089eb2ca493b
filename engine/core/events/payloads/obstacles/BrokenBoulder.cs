namespace VoZurovaRevevo.Core;

/// <summary>A boulder, the strike and the effects that hit it, and the catalogue ids of itself and of what it breaks into.</summary>
public readonly record struct BrokenBoulder(int column, int row, int strikeIndex, LoopArray hits, int id, int createdId) : IPayload<BrokenBoulder>, IRaisedPayload
{
    public object?[] Values => [column, row, strikeIndex, hits, id, createdId];

    public static BrokenBoulder? Read(object? param) =>
        param is object?[] and [int column, int row, int strikeIndex, LoopArray hits, int id, int createdId] ? new(column, row, strikeIndex, hits, id, createdId) : null;
}
