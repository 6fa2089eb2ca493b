namespace VoZurovaRevevo.Triple;

/// <content>What the player gets for an advertisement between two levels.</content>
public sealed partial class Configure
{
    /// <summary>The awards, one of which is drawn by <see cref="interstitialAdAwardProb"/>.</summary>
    public GameItemConf[] interstitialAdAward => field ??= ReadAwards(static number => new GameItemConf(
        Read(Tunables.interstitialAdAwardid, number),
        Read(Tunables.interstitialAdAwardnum, number),
        Read(Tunables.interstitialAdAwardminute, number)));

    public int[] interstitialAdAwardProb => field ??= ReadAwards(static number => Read(Tunables.interstitialAdAwardrat, number));

    static T[] ReadAwards<T>(Func<int, T> read) =>
        [.. Enumerable.Range(1, Math.Max(0, Engine.Instance.engineConfig.GetInt(Tunables.interstitialAdAwardCount))).Select(read)];

    static int Read(string key, int number) => Engine.Instance.engineConfig.GetInt($"{key}{number}");
}
