namespace Zintaro.Content;

/// <summary>The text of a CSV file, and its name as faults tell it.</summary>
public sealed record Sheet(string File, string Csv);
