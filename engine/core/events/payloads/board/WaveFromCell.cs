namespace VoZurovaRevevo.Core;

/// <summary>A wave that spreads from a cell.</summary>
public readonly record struct WaveFromCell(int column, int row, WaveHit hit) : IPayload<WaveFromCell>, IRaisedPayload
{
    public object?[] Values => [column, row, .. hit.Values];

    public static WaveFromCell? Read(object? param) =>
        param is object?[] and [int column, int row, .. var rest] && WaveHit.Read(rest) is { } hit ? new(column, row, hit) : null;
}
