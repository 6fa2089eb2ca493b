using ZintaroEngine;

namespace VoZurovaRevevo.Core;

/// <summary>Finds shipped pictures, also by the keys and paths that code has for them.</summary>
public sealed class PictureNames : Singleton<PictureNames>
{
    public const string File = "EngineData/Pictures.data";

    const string EachColour = "{0}";

    readonly Dictionary<string, string> _pictures = [];

    public PictureNames()
    {
        foreach (var row in TableFile.ReadRows<PicturesFlatBuf>(File))
        {
            if (row.Key is not { } key || row.Picture is not { } picture)
                continue;
            if (!key.Contains(EachColour))
                _pictures[key] = picture;
            else
                for (var color = GameEnum.jewelColor.red; color < GameEnum.jewelColor.COUNT; color++)
                    _pictures[string.Format(key, color)] = string.Format(picture, color);
        }
    }

    /// <summary>The pictures by their other names.</summary>
    public IReadOnlyDictionary<string, string> All => _pictures;

    /// <summary>Whether <see cref="Find"/> would find it; logs nothing.</summary>
    public static bool Has(string key) => World.Current.Get<Pictures>().Has(Instance._pictures.GetValueOrDefault(key, key));

    public static Sprite? Find(string key) => World.Current.Get<Pictures>().Find(Instance._pictures.GetValueOrDefault(key, key));
}
