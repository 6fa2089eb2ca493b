namespace Zintaro.Content;

/// <summary>What is made from one source, a file or a folder, and the key that changes with everything it depends on.</summary>
public sealed record Product(string Source, string Key, Func<IEnumerable<PackedFile>> Make);
