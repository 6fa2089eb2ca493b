using System.Globalization;

namespace VoZurovaRevevo.Core;

/// <summary>Reads level texts whose letters were shifted by a key that repeats.</summary>
public static class ReplaceEncrypt
{
    public static string Decrypt(string s)
    {
        var key = Array.ConvertAll(BuildSettings.Instance.LevelKey.Split(','), number => int.Parse(number, CultureInfo.InvariantCulture));
        return string.Create(s.Length, (s, key), static (plain, from) =>
        {
            for (var i = 0; i < plain.Length; i++)
                plain[i] = unchecked((char)(from.s[i] - from.key[i % from.key.Length]));
        });
    }
}
