using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Zintaro.Platform;

/// <summary>The letters of one font file.</summary>
public sealed class FontTypeface : Typeface
{
    readonly SKFont _font;
    readonly Font? _pairs;

    /// <param name="file">The bytes of the font, where its pairs are to be set closer or wider (as in "AV").</param>
    internal FontTypeface(SKTypeface letters, byte[]? file = null)
    {
        Name = letters.FamilyName;
        _font = new SKFont(letters, DesignSize) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
        if (file is null)
            return;

        using var blob = Copy(file);
        using var face = new Face(blob, 0);
        _pairs = new Font(face);
        _pairs.SetScale((int)DesignSize, (int)DesignSize);
    }

    /// <summary>Copies the bytes to where the garbage collector never moves them: a blob made from a stream points at memory that it does move.</summary>
    static unsafe Blob Copy(byte[] file)
    {
        fixed (byte* start = file)
            return new Blob((nint)start, file.Length, MemoryMode.Duplicate);
    }

    public string Name { get; }

    /// <summary>The gaps within the letters of other fonts, most of them Chinese or Korean, would fill up.</summary>
    internal override bool TakesStroke => _pairs is not null;

    /// <summary>The font file, and which of its typefaces this is.</summary>
    public (byte[] File, int Number) ReadFile()
    {
        using var stream = _font.Typeface.OpenStream(out var number);
        var file = new byte[stream.Length];
        stream.Read(file, file.Length);
        return (file, number);
    }

    public bool Has(int character) => _font.GetGlyph(character) != 0;

    internal override SKPath? Outline(ushort letter) => _font.GetGlyphPath(letter);

    internal override void Shape(string text, int start, int length, List<Letter> into)
    {
        if (_pairs is null)
            ShapeAlone(text, start, length, into);
        else
            ShapePairs(_pairs, text, start, length, into);
    }

    void ShapeAlone(string text, int start, int length, List<Letter> into)
    {
        Span<ushort> letter = stackalloc ushort[1];
        Span<float> width = stackalloc float[1];
        for (var i = start; i < start + length; i += Characters.Length(text, i))
        {
            letter[0] = _font.GetGlyph(Characters.At(text, i));
            _font.GetGlyphWidths(letter, width, default);
            into.Add(new Letter(this, letter[0], i, width[0] / DesignSize, default));
        }
    }

    void ShapePairs(Font pairs, string text, int start, int length, List<Letter> into)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text.AsSpan(start, length));
        buffer.GuessSegmentProperties();
        pairs.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
        {
            var offset = new System.Numerics.Vector2(places[i].XOffset, places[i].YOffset) / DesignSize;
            into.Add(new Letter(this, (ushort)infos[i].Codepoint, start + (int)infos[i].Cluster, places[i].XAdvance / DesignSize, offset));
        }
    }
}
