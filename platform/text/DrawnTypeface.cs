using System.Collections.Frozen;
using SkiaSharp;

namespace Zintaro.Platform;

/// <summary>Letters that are drawn with one round pen instead of coming from a font file.</summary>
sealed class DrawnTypeface(params DrawnLetter[] letters) : Typeface
{
    public const float UsualStroke = 14.5f;

    /// <summary>The height at which the pen stands on the baseline, counted from the top of a figure.</summary>
    const float Foot = 60;

    /// <summary>Between the lines of two neighbours: the pen's thickness and some air.</summary>
    const float Apart = 20;

    const float Hundredth = 0.01f;

    readonly FrozenDictionary<char, DrawnLetter> _letters = letters.ToFrozenDictionary(letter => letter.Character);

    public bool Has(char character) => _letters.ContainsKey(character);

    /// <summary>The room that a character takes in a text, as a share of its size.</summary>
    public float WidthOf(char character) => (_letters[character].Width + Apart) * Hundredth;

    internal override SKPath? Outline(ushort letter)
    {
        var drawn = _letters[(char)letter];
        using var line = SKPath.ParseSvgPathData(drawn.Line);
        line.Transform(SKMatrix.CreateTranslation(Apart / 2, -Foot - UsualStroke / 2));
        line.Transform(SKMatrix.CreateScale(DesignSize * Hundredth, DesignSize * Hundredth));
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = drawn.Stroke * DesignSize * Hundredth,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        return pen.GetFillPath(line);
    }

    internal override void Shape(string text, int start, int length, List<Letter> into)
    {
        for (var i = start; i < start + length; i++)
            into.Add(new Letter(this, text[i], i, WidthOf(text[i]), default));
    }
}
