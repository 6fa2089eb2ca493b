using System.Globalization;

namespace VoZurovaRevevo.Core;

/// <summary>What the player's system tells about itself.</summary>
public static class ApplicationWrap
{
    /// <summary>Begins the ids of the game's products in every store.</summary>
    public const string StoreId = "zintaro";

    /// <summary>The English name of the system's language, such as "English" or "ChineseSimplified".</summary>
    public static string GetLanguage() => NameOf(CultureInfo.CurrentUICulture);

    internal static string NameOf(CultureInfo culture)
    {
        for (var at = culture; at.Name.Length > 0; at = at.Parent)
        {
            if (at.Name == "zh-Hans")
                return "ChineseSimplified";
            if (at.Name == "zh-Hant")
                return "ChineseTraditional";
            if (at.IsNeutralCulture && at.Parent.Name.Length == 0)
                return at.EnglishName;
        }

        return "English";
    }
}
