namespace Zintaro.Tests;

/// <summary>What the player owns at one moment, to tell later what has been gained.</summary>
sealed class Belongings
{
    readonly List<(int Id, int Amount)> _then = Now();

    /// <summary>As "item#amount", by rising ids and joined by ":". Infinite lives count in minutes.</summary>
    public string Gains => Text(Now().Zip(_then, (now, then) => (now.Id, now.Amount - then.Amount)));

    /// <summary>The gains that these awards should bring.</summary>
    public static string Of(IEnumerable<GameItemConf> awards) => Text(awards.GroupBy(award => award.id)
        .Select(item => (item.Key, item.Sum(award => item.Key == (int)propsType.timeLife ? award.minute : award.num))));

    static string Text(IEnumerable<(int Id, int Amount)> amounts) =>
        string.Join(':', amounts.Where(item => item.Amount != 0).Order().Select(item => $"{item.Id}#{item.Amount}"));

    static List<(int Id, int Amount)> Now()
    {
        var (coins, lives) = (TripleEngineData.instance.playerCoin, Configure.instance);
        lives.LoadLives();
        return
        [
            .. Enumerable.Range(0, (int)propsType.gold).Select(id => (id, TripleGameData.Instance.GetProp((propsType)id)!.count)),
            ((int)propsType.gold, coins), ((int)propsType.pointLife, lives.life), ((int)propsType.timeLife, (int)MathF.Round(lives.timerInfinite / 60)),
        ];
    }
}
