using System.Collections.Concurrent;
using System.Text;
using SkiaSharp;

namespace Zintaro.Platform;

/// <summary>Finds the typeface for each character: the game's own letter, or one that the player's system has.</summary>
public sealed class Typefaces
{
    /// <summary>The one font that is shipped.</summary>
    public const string OwnFile = "Fonts/Inter-Bold.ttf";

    [ProcessWide("A font file is read once and never changes.")]
    static readonly ConcurrentDictionary<string, FontTypeface?> Read = new();

    readonly World _world = World.Current;
    readonly Dictionary<int, FontTypeface> _byCharacter = [];
    FontTypeface? _own;
    string _language = "";

    /// <summary>The language of the texts, such as "ja" or "zh-Hant": some Chinese characters look different in each.</summary>
    public string Language
    {
        get => _language;
        set
        {
            if (_language == value)
                return;
            _language = value;
            _byCharacter.Clear();
            Version++;
        }
    }

    /// <summary>Rises when texts may look different from before.</summary>
    internal int Version { get; private set; }

    /// <summary>The game's letter.</summary>
    public FontTypeface Own => _own ??= FindOwn();

    /// <summary>The typeface of a character in its text, where numbers have figures of their own.</summary>
    internal Typeface For(string text, int index) => Figures.Has(text, index) ? Figures.Face : For(Characters.At(text, index));

    public FontTypeface For(int character)
    {
        if (!_byCharacter.TryGetValue(character, out var found))
            _byCharacter[character] = found = Own.Has(character) ? Own : FindElsewhere(character);
        return found;
    }

    /// <summary>For whoever can do without the character: null, and no warning, when no font has it.</summary>
    public FontTypeface? Find(int character) => Own.Has(character) ? Own : SystemTypefaces.Find(character, _language);

    FontTypeface FindElsewhere(int character)
    {
        // A control character or a joiner has no shape, and none is missed.
        if (Rune.IsControl(new Rune(character)) || character is >= 0x200B and <= 0x200F or >= 0xFE00 and <= 0xFE0F)
            return Own;
        if (SystemTypefaces.Find(character, _language) is { } found)
            return found;
        _world.Log.Warning($"No font has the character U+{character:X4}.");
        return Own;
    }

    FontTypeface FindOwn()
    {
        var path = _world.Files.ContentPath(OwnFile);
        if (Read.GetOrAdd(path, static path => Open(path)) is { } own)
            return own;
        _world.Log.Error($"The font {OwnFile} is missing or damaged.");
        return SystemTypefaces.Find('A', "") ?? new FontTypeface(SKTypeface.Default);
    }

    static FontTypeface? Open(string path)
    {
        if (!File.Exists(path))
            return null;
        var file = File.ReadAllBytes(path);
        return SKTypeface.FromData(SKData.CreateCopy(file)) is { } letters ? new FontTypeface(letters, file) : null;
    }
}
