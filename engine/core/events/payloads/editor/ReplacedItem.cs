namespace VoZurovaRevevo.Core;

/// <summary>An element that takes the place of another in the editor.</summary>
public readonly record struct ReplacedItem(int column, int row, N_ItemConfig old, N_ItemConfig replacement) : IPayload<ReplacedItem>, IRaisedPayload
{
    public object?[] Values => [column, row, old, replacement];

    public static ReplacedItem? Read(object? param) =>
        param is object?[] and [int column, int row, N_ItemConfig old, N_ItemConfig replacement]
            ? new(column, row, old, replacement)
            : null;
}
