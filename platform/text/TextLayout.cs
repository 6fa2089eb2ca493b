using System.Runtime.InteropServices;

namespace Zintaro.Platform;

/// <summary>A text as letters and lines, measured in shares of its size, so that it is shaped once for all sizes.</summary>
sealed class TextLayout
{
    /// <summary>The part of a size that a letter of the game's own font takes above and below the baseline.</summary>
    public const float Above = 0.97f, Below = 0.24f;

    /// <summary>Shrinking goes on in steps of this, so that few sizes of each letter are ever drawn.</summary>
    const float ShrinkStep = 0.97f;

    const int BalanceSteps = 6;
    const float Rounding = 0.0001f;

    readonly List<Letter> _letters = [];
    readonly List<TextLine> _lines = [];
    float _spacing;

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(_letters);
    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(_lines);

    /// <summary>The width of the longest line.</summary>
    public float Width { get; private set; }

    /// <summary>From one baseline to the next.</summary>
    public float LineHeight { get; private set; } = 1;

    public bool TearsWord { get; private set; }

    public float Height => Above + Below + (_lines.Count - 1) * LineHeight;

    /// <summary>Takes a new text, all in one line but for its own line ends.</summary>
    public void Read(string text, Typefaces typefaces, float spacing, float lineHeight, bool evenFigures = false)
    {
        _letters.Clear();
        _spacing = spacing;
        LineHeight = lineHeight;
        for (var i = 0; i < text.Length;)
        {
            if (EndsLine(text[i]))
            {
                // Texts from other systems end their lines with two characters, of which one counts.
                if (text[i] == '\n')
                    _letters.Add(new Letter(typefaces.Own, 0, i, 0, default) { EndsLine = true });
                i++;
                continue;
            }

            var start = i;
            var face = typefaces.For(text, i);
            while (i < text.Length && !EndsLine(text[i]) && typefaces.For(text, i) == face)
                i += Characters.Length(text, i);
            face.Shape(text, start, i - start, _letters);
        }

        var letters = CollectionsMarshal.AsSpan(_letters);
        if (evenFigures)
            Figures.MakeEven(letters);
        for (var i = 0; i < letters.Length; i++)
        {
            ref var letter = ref letters[i];
            letter = letter with
            {
                IsSpace = text[letter.Start] == ' ',
                Slack = text[letter.Start] switch { '。' or '、' or '，' => 0.4f, '！' or '？' => 0.3f, _ => 0 },
                MayOpenLine = i > 0 && letters[i - 1].Start != letter.Start && LineBreaks.IsAllowed(text, letter.Start),
            };
        }

        Break(float.PositiveInfinity);
    }

    /// <summary>Cuts the text into lines of at most <paramref name="width"/>; false when that tears a word.</summary>
    public bool Break(float width)
    {
        _lines.Clear();
        Width = 0;
        TearsWord = false;
        var (start, opening, length) = (0, 0, 0f);
        for (var i = 0; i < _letters.Count; i++)
        {
            var letter = _letters[i];
            if (letter.EndsLine)
            {
                AddLine(start, i);
                start = i + 1;
                opening = i + 1;
                length = 0;
                continue;
            }

            if (letter.MayOpenLine)
                opening = i;
            length += letter.Width + _spacing;
            if (length - _spacing <= width + Rounding || letter.IsSpace || i == start)
                continue;

            if (opening <= start)
            {
                opening = i;
                TearsWord = true;
            }

            AddLine(start, opening);
            (start, length) = (opening, 0);
            i = opening - 1;
        }

        AddLine(start, _letters.Count);
        return !TearsWord;
    }

    /// <summary>Breaks the text for a box and tells the size, at most <paramref name="size"/>, at which it fits.</summary>
    public float Fit(Vector2 box, float size, float least, bool wraps)
    {
        while (!Fits(box / size, wraps) && size * ShrinkStep >= least)
            size *= ShrinkStep;
        return size;
    }

    /// <summary>Makes the lines about equally long, without making them more.</summary>
    public void Balance()
    {
        var count = _lines.Count;
        if (count < 2)
            return;
        var (low, high) = (Width / 2, Width);
        for (var i = 0; i < BalanceSteps; i++)
        {
            var middle = (low + high) / 2;
            if (Break(middle) && _lines.Count <= count)
                high = middle;
            else
                low = middle;
        }

        Break(high);
    }

    /// <summary>How far from the start of the only line the character at <paramref name="index"/> begins.</summary>
    public float Before(int index)
    {
        var length = 0f;
        foreach (var letter in _letters)
        {
            if (letter.Start >= index)
                break;
            length += letter.Width + _spacing;
        }

        return length;
    }

    /// <summary>The character of the only line that begins nearest to a place along it.</summary>
    public int Nearest(float place, int end)
    {
        foreach (var letter in _letters)
        {
            if (place < Step(letter) / 2)
                return letter.Start;
            place -= Step(letter);
        }

        return end;
    }

    /// <summary>From one letter to the next.</summary>
    public float Step(in Letter letter) => letter.Width + _spacing;

    static bool EndsLine(char c) => c is '\n' or '\r';

    bool Fits(Vector2 box, bool wraps) =>
        Break(wraps ? box.X : float.PositiveInfinity) && Width <= box.X + Rounding && (box.Y <= 0 || Height <= box.Y + Rounding);

    void AddLine(int start, int end)
    {
        while (end > start && _letters[end - 1].IsSpace)
            end--;
        var width = 0f;
        for (var i = start; i < end; i++)
            width += _letters[i].Width + _spacing;
        width = MathF.Max(0, width - _spacing);
        _lines.Add(new TextLine(start, end - start, end > start ? width - _letters[end - 1].Slack : width));
        Width = MathF.Max(Width, width);
    }
}
