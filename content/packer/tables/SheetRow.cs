namespace Zintaro.Content;

/// <summary>The values of a row, with the sheet and the line that it stands on.</summary>
public sealed record SheetRow(string Sheet, int Line, object?[] Values);
