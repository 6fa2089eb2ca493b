namespace VoZurovaRevevo.Triple;

/// <summary>A cell at which certain pieces enter.</summary>
public readonly record struct DropLocation(int column, int row, string dropName = "");
