namespace Zintaro.Content;

/// <summary>A row of a sheet and the line that it begins on. An empty cell is null, one written as "" is the empty text.</summary>
public sealed record CsvRow(int Line, IReadOnlyList<string?> Cells);
