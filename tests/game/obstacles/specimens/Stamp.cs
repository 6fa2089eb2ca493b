namespace Zintaro.Tests;

/// <summary>The elements that belong together in a level, as text: <c>230 line=#&gt;&gt; | 231 at=2,0</c>.</summary>
/// <remarks>
/// Each is an <see cref="ElementText"/>; <c>at=</c> moves it from the first. # stands for a number from 1 to 4 that no other stamp of the same
/// kind has on the board. One that ends in ? only fills a place that nothing else takes, as the crate below a cirrus does.
/// </remarks>
sealed class Stamp
{
    const string At = "at=";

    public Stamp(string text, int number = 1)
    {
        Parts = [.. text.Replace("#", $"{number}").Split('|', StringSplitOptions.TrimEntries).Select(Read)];
        Cells = [.. Parts.SelectMany(part => part.Element.Footprint.Select(cell => new QvVector2Int(cell.Dx, cell.Dy)).Concat(part.Element.Way)
            .Select(cell => new QvVector2Int(part.Offset.x + cell.x, part.Offset.y + cell.y))).Distinct()];
    }

    public IReadOnlyList<Part> Parts { get; }

    /// <summary>All that it reaches in any layer, from the cell of the first element.</summary>
    public IReadOnlyList<QvVector2Int> Cells { get; }

    public N_ItemConfig First => Parts[0].Element.Record;

    /// <summary>The corners of its cells.</summary>
    public (int Left, int Bottom, int Right, int Top) Box =>
        (Cells.Min(cell => cell.x), Cells.Min(cell => cell.y), Cells.Max(cell => cell.x), Cells.Max(cell => cell.y));

    public void Put(N_LevelConfig level, int c, int r)
    {
        foreach (var part in Parts)
            part.Element.Put(level, c + part.Offset.x, r + part.Offset.y);
    }

    static Part Read(string text)
    {
        var words = text.TrimEnd('?').Split(' ', StringSplitOptions.RemoveEmptyEntries).ToLookup(word => word.StartsWith(At, StringComparison.Ordinal));
        var offset = Array.ConvertAll(words[true].FirstOrDefault(At + "0,0")[At.Length..].Split(','), int.Parse);
        return new Part(new ElementText(string.Join(' ', words[false])), new QvVector2Int(offset[0], offset[1]), Yields: text.EndsWith('?'));
    }

    public sealed record Part(ElementText Element, QvVector2Int Offset, bool Yields)
    {
        /// <summary>The places that it takes when its stamp lies at a cell.</summary>
        public IEnumerable<(itemDataType Layer, int Column, int Row)> Places(int c, int r) =>
            Element.Footprint.Select(cell => (Element.Layer, c + Offset.x + cell.Dx, r + Offset.y + cell.Dy));
    }
}
