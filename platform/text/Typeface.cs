using SkiaSharp;

namespace Zintaro.Platform;

/// <summary>Letters of one look. They never change, so all worlds share them.</summary>
public abstract class Typeface
{
    /// <summary>The size at which outlines are read; they grow in proportion.</summary>
    internal const float DesignSize = 1024;

    /// <summary>Whether letters may be made fuller.</summary>
    internal virtual bool TakesStroke => true;

    /// <summary>The outline of a letter at <see cref="DesignSize"/>, y growing downward from the baseline. The caller disposes it.</summary>
    internal abstract SKPath? Outline(ushort letter);

    /// <summary>Adds the letters of a part of <paramref name="text"/> that is all in this typeface.</summary>
    internal abstract void Shape(string text, int start, int length, List<Letter> into);
}
