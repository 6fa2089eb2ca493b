using System.Globalization;

namespace Zintaro.Platform;

/// <summary>A colour with straight alpha, each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(1, 1, 1, 0);

    /// <summary>The colour of a text such as "#2B2869" or "#2B286980".</summary>
    public static Color Hex(string text)
    {
        var value = uint.Parse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        if (text.Length == 7)
            value = value << 8 | 0xFF;
        return new Color((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
    }

    public static Color Lerp(Color from, Color to, float t) => new(
        from.R + (to.R - from.R) * t, from.G + (to.G - from.G) * t, from.B + (to.B - from.B) * t, from.A + (to.A - from.A) * t);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>The colour as a corner carries it: one byte each for red, green, blue and alpha, red lowest, multiplied by alpha.</summary>
    public uint Premultiplied()
    {
        var scale = Math.Clamp(A, 0, 1) * 255;
        return Part(R * scale) | Part(G * scale) << 8 | Part(B * scale) << 16 | Part(scale) << 24;

        static uint Part(float value) => (uint)(Math.Clamp(value, 0, 255) + 0.5f);
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
