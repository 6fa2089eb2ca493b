using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Whatever a table names by the key of a text has that text in every language.</summary>
public sealed class TextKeysRule : IContentRule
{
    const string DailyTaskText = "IDS_COMMON_TASKS_INFO_";

    public IEnumerable<Fault> Check(ContentSources sources)
    {
        var named = Names(sources).ToList();
        foreach (var language in LanguageConfMan.Languages)
        {
            var file = string.Format(ConfigManager.LANGUAGE_DATA, language);
            if (World.Current.Files.ReadContent(file) is null)
            {
                yield return sources.InLine(file, 0, $"the texts in {language} are missing");
                continue;
            }

            var texts = TableFile.ReadRows<LanguageFlatBuf>(file).Where(row => !string.IsNullOrEmpty(row.Localiztion)).Select(row => row.ID!).ToHashSet();
            foreach (var (key, place) in named.Where(name => !texts.Contains(name.Key)))
                yield return place with { Sentence = $"the text '{key}' is missing in {language}" };
        }
    }

    static IEnumerable<(string Key, Fault Place)> Names(ContentSources sources)
    {
        var seasons = TableFile.ReadRows<SeasonFlatBuf>().Select(row => row.ID).Distinct().SkipLast(1).ToList();
        return In<SwitchFlatBuf>(row => row.Name?.Contains("{0}") == true ? seasons.Select(season => row.Name?.Replace("{0}", $"{season}")) : [row.Name])
            .Concat(In<CashShopFlatBuf>(row => [row.Name]))
            .Concat(In<PropsFlatBuf>(row => [CommonFun.LoadStringFromFB(row.Output)]))
            .Concat(In<GuidedbFlatBuf>(row => [row.InfoKey]))
            .Concat(In<DailyTaskFlatBuf>(row => [DailyTaskText + row.ID]))
            .Concat(JsonLoader.Instance.FreeGiftList.Select(gift => JsonLoader.FreeGiftText + gift.ItemList.Split('#')[0]).Distinct()
                .Select(key => (key, sources.InLine(JsonLoader.FreeGifts, 0, ""))));

        IEnumerable<(string, Fault)> In<TRow>(Func<TRow, IEnumerable<string?>> keys) where TRow : TableRow, ITableRow, new() =>
            from row in TableFile.ReadRows<TRow>().Index()
            from key in keys(row.Item)
            where !string.IsNullOrEmpty(key)
            select (key, sources.InRow(TableFile.PathOf<TRow>(), row.Index, ""));
    }
}
