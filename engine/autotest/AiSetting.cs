using System.Globalization;

namespace VoZurovaRevevo.Triple;

/// <summary>One value of the <see cref="AiManager"/>: a text, kept as it was typed.</summary>
/// <param name="key">Where it is stored; one without a key never changes.</param>
public sealed class AiSetting(string? key, int usual)
{
    int? _typed;

    public string? Key => key;

    /// <summary>The text while nothing is stored.</summary>
    public string Default => usual.ToString(CultureInfo.InvariantCulture);

    public string Text
    {
        get => field ?? Default;
        internal set
        {
            field = value;
            _typed = int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : null;
        }
    }

    /// <summary>What the text says; the default when it is no whole number.</summary>
    public int Number => _typed ?? usual;
}
