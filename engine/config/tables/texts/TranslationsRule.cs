using System.Text.RegularExpressions;
using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>A text stands once in the sheet, in all languages, and each leaves the game the same places to fill in.</summary>
public sealed partial class TranslationsRule : IContentRule
{
    public IEnumerable<Fault> Check(ContentSources sources)
    {
        var english = Texts("en");
        var keys = new HashSet<string?>();
        foreach (var (index, text) in english.Index())
            if (!keys.Add(text.ID))
                yield return sources.InRow(FileOf("en"), index, $"there is another text '{text.ID}' above");

        foreach (var language in LanguageConfMan.Languages)
            foreach (var (index, (text, model)) in Texts(language).Zip(english).Index())
                if (string.IsNullOrEmpty(text.Localiztion))
                    yield return sources.InRow(FileOf(language), index, $"the text '{text.ID}' is empty in {language}");
                else if (!Places(text).SetEquals(Places(model)))
                    yield return sources.InRow(FileOf(language), index, $"the text '{text.ID}' has other places to fill in {language} than in English");
    }

    static string FileOf(string language) => string.Format(ConfigManager.LANGUAGE_DATA, language);

    static List<LanguageFlatBuf> Texts(string language) =>
        World.Current.Files.ReadContent(FileOf(language)) is null ? [] : [.. TableFile.ReadRows<LanguageFlatBuf>(FileOf(language))];

    static HashSet<string> Places(LanguageFlatBuf text) => [.. Place().Matches(text.Localiztion ?? "").Select(place => place.Value)];

    // A brace that stands alone counts as well: filling in such a text would throw.
    [GeneratedRegex(@"\{\d+\}|[{}]")]
    private static partial Regex Place();
}
