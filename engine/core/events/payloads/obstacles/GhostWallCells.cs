using System.Collections.Immutable;

namespace VoZurovaRevevo.Core;

/// <summary>The cells behind a ghost wall, and whether it hides them.</summary>
public readonly record struct GhostWallCells(int column, int row, ImmutableArray<FootprintCell> cells, bool cover) : IPayload<GhostWallCells>, IRaisedPayload
{
    public object?[] Values => [column, row, cells, cover];

    public static GhostWallCells? Read(object? param) =>
        param is object?[] and [int column, int row, ImmutableArray<FootprintCell> cells, bool cover]
            ? new(column, row, cells, cover)
            : null;
}
