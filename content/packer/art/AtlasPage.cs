using System.IO.Compression;

namespace Zintaro.Content;

/// <summary>A page that pictures share, filled shelf by shelf.</summary>
sealed class AtlasPage(string group, int number, int widest, int highest)
{
    /// <summary>Between neighbours lies a copy of the edge of each, so that no scaled picture takes in the next one.</summary>
    const int Gap = 2;

    const int BytesPerPixel = 4;

    /// <summary>Pages are a fifth smaller than with Deflate. Up to 9 another 2 % can be had, and 10, which takes off a third, is sixteen times as slow.</summary>
    const int Quality = 5;

    readonly List<Shelf> _shelves = [];
    readonly Dictionary<string, (Raster Raster, int X, int Y)> _places = [];

    /// <summary>What the art list calls the page; those that came when it was full bear a number.</summary>
    public string Group { get; } = group;

    public string Name => number == 0 ? Group : $"{Group}_{number + 1}";
    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>Stands for all that is on the page.</summary>
    public string Key => Content.Key.Of(_places.Values.Select(place => $"{place.Raster.Key} {place.X} {place.Y}").Prepend(Content.Key.OfMaker("art")));

    /// <summary>Finds a place for a picture, or its twin; null when the page is full. The highest must come first.</summary>
    public (int X, int Y)? Place(Raster raster)
    {
        if (_places.TryGetValue(raster.Key, out var twin))
            return (twin.X, twin.Y);

        var (width, height) = (raster.Width + Gap, raster.Height + Gap);
        var shelf = _shelves.Find(shelf => shelf.Used + width <= widest && height <= shelf.Height);
        if (shelf is null)
        {
            var top = _shelves.Sum(above => above.Height);
            if (_shelves.Count > 0 && (top + height > highest || width > widest))
                return null;
            _shelves.Add(shelf = new Shelf(top, height));
        }

        var place = (X: shelf.Used + Gap / 2, Y: shelf.Top + Gap / 2);
        shelf.Used += width;
        Width = Math.Max(Width, shelf.Used);
        Height = Math.Max(Height, shelf.Top + height);
        _places.Add(raster.Key, (raster, place.X, place.Y));
        return place;
    }

    /// <summary>The packed pixels of the whole page, from the top row down.</summary>
    public byte[] ToBytes()
    {
        var pixels = new byte[Width * Height * BytesPerPixel];
        foreach (var (raster, x, y) in _places.Values)
        {
            for (var row = -1; row <= raster.Height; row++)
            {
                var from = raster.Row(Math.Clamp(row, 0, raster.Height - 1));
                var to = pixels.AsSpan(((y + row) * Width + x - 1) * BytesPerPixel, from.Length + 2 * BytesPerPixel);
                from[..BytesPerPixel].CopyTo(to);
                from.CopyTo(to[BytesPerPixel..]);
                from[^BytesPerPixel..].CopyTo(to[^BytesPerPixel..]);
            }
        }

        using var stream = new MemoryStream();
        using (var packed = new BrotliStream(stream, new BrotliCompressionOptions { Quality = Quality }))
            packed.Write(pixels);
        return stream.ToArray();
    }

    sealed class Shelf(int top, int height)
    {
        public int Top { get; } = top;
        public int Height { get; } = height;
        public int Used { get; set; }
    }
}
