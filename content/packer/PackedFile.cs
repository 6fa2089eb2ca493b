namespace Zintaro.Content;

/// <summary>A finished file by its name in the packed folder; <paramref name="Rows"/> tells the lines of its source that its rows stand on.</summary>
public sealed record PackedFile(string Name, byte[] Bytes, string Rows = "");
