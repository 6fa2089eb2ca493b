using QvEngineFB;
using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every tunable that the code asks for has a value, and every value has somebody who asks for it.</summary>
public sealed class TunablesRule : IContentRule
{
    const string EngineFile = EngineConfig.ENGINE_CONFIG_DATA;
    const string GameFile = ConfigManager.GAMECONFIGFB_DATA;
    const string TextFile = ConfigManager.GAMECONFIGSTRFB_DATA;

    static readonly string[] Texts = [Tunables.api_service_url];

    public IEnumerable<Fault> Check(ContentSources sources)
    {
        var engine = TableFile.ReadRows<EngineConfigFlatBuf>(EngineFile).ToList();
        var game = TableFile.ReadRows<GameConfigFBFlatBuf>(GameFile).ToList();
        var texts = TableFile.ReadRows<GameConfigStrFBFlatBuf>(TextFile).Select(row => row.Key).ToList();
        var numbers = Numbers(awards: (int)(game.Find(row => row.Key == Tunables.interstitialAdAwardCount)?.Value ?? 0));

        return Unknown(EngineFile, engine.Select(row => row.Key), numbers)
            // The engine reads autoPopup before it hears the game's values, so it has no place in their table.
            .Concat(Unknown(GameFile, game.Select(row => row.Key), [.. numbers.Except([Tunables.autoPopup])]))
            .Concat(Unknown(TextFile, texts, Texts))
            .Concat(Missing(GameFile, numbers.Except(engine.Select(row => row.Key)).Except(game.Select(row => row.Key))))
            .Concat(Missing(TextFile, Texts.Except(texts)))
            .Concat(CanOfferBeDrawn(game) ? [] : [sources.InLine(GameFile, 0, "the offer after a level needs an award with a weight")]);

        IEnumerable<Fault> Unknown(string file, IEnumerable<string?> found, IReadOnlyCollection<string> known) => found
            .Index()
            .Where(row => !known.Contains(row.Item))
            .Select(row => sources.InRow(file, row.Index, $"nothing reads a tunable '{row.Item}' from this table"));

        IEnumerable<Fault> Missing(string file, IEnumerable<string?> keys) =>
            keys.Select(key => sources.InLine(file, 0, $"the tunable '{key}' has no value"));
    }

    static bool CanOfferBeDrawn(List<GameConfigFBFlatBuf> game)
    {
        var weights = game.Where(row => row.Key?.StartsWith(Tunables.interstitialAdAwardrat, StringComparison.Ordinal) == true)
            .Select(row => (int)row.Value).ToList();
        return weights.Sum() > 0 && weights.Min() >= 0;
    }

    static HashSet<string> Numbers(int awards) =>
    [
        .. typeof(Tunables).GetFields().Where(field => field.IsLiteral).Select(field => (string)field.GetRawConstantValue()!)
            .Except([Tunables.SecondMotion, .. Texts, .. Tunables.OfAwards]),
        .. Tunables.Motion.Select(key => key + Tunables.SecondMotion),
        .. Tunables.OfAwards.SelectMany(key => Enumerable.Range(1, Math.Max(0, awards)).Select(number => $"{key}{number}")),
    ];
}
