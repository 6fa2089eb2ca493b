namespace VoZurovaRevevo.Core;

/// <summary>A rope, on the upper or the right edge of a cell.</summary>
public readonly record struct RopeAtCell(Rope rope, int column, int row, bool horizontal) : IPayload<RopeAtCell>, IRaisedPayload
{
    public object?[] Values => [rope, column, row, horizontal];

    public static RopeAtCell? Read(object? param) =>
        param is object?[] and [Rope rope, int column, int row, bool horizontal] ? new(rope, column, row, horizontal) : null;
}
