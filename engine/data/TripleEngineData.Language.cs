namespace VoZurovaRevevo.Triple;

/// <content>The language in which the game speaks.</content>
public sealed partial class TripleEngineData
{
    const string Fallback = "en";

    /// <summary>The player's choice, which begins as the language of the system.</summary>
    public static string GetLanguage()
    {
        if (PrefsWrap.GetLanguage() is { Length: > 0 } chosen)
            return chosen;
        var language = OfSystem(ApplicationWrap.GetLanguage());
        PrefsWrap.SetLanguage(language);
        return language;
    }

    static string OfSystem(string system) => system switch
    {
        "ChineseSimplified" or "Chinese" => "zh-Hans",
        "ChineseTraditional" => "Tzh-Hans",
        "Russian" => "Russia",
        "German" => "Germany",
        "French" => "France",
        "Italian" => "Italy",
        "Spanish" => "Spain",
        "Portuguese" => "Portugal",
        "Polish" or "Japanese" or "Korean" or "Indonesian" or "Turkish" => system,
        _ => Fallback,
    };
}
