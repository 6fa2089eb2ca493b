namespace Zintaro.Tests;

/// <summary>Whenever the program ends, the next start finds goods and mark both, or neither.</summary>
public sealed class KilledShopperTests
{
    [Fact]
    public void Goods_and_marks_agree_after_a_kill() => Kill(times: 4);

    [Fact(Explicit = true)]
    public void Goods_and_marks_agree_after_60_kills() => Kill(times: 60);

    static void Kill(int times)
    {
        var random = new Random(times);
        for (var i = 0; i < times; i++)
        {
            var folder = Directory.CreateTempSubdirectory("shopper-");
            Belongings atFirst;
            using (new TestWorld(dataFolder: folder.FullName))
            {
                PrefsWrap.SetInt(Configure.is_first_login, 1);
                StartUp.Run();
                atFirst = new Belongings();
            }

            var days = random.Next(1, 12);
            Shopper.RunAndKill(folder.FullName, days, spins: random.Next(200_000));
            using (new TestWorld(dataFolder: folder.FullName))
            {
                // A kill in the middle of a write leaves half a record, which the store reports and drops.
                Errors.Allow("is damaged. The last sound state is used");
                StartUp.Run();
                Assert.InRange(SignIn30.Instance.SignIn30CurDay, days, SignIn30.Days);
                Assert.Equal(Counted(Belongings.Of(Marked())), Counted(atFirst.Gains));
            }

            folder.Delete(recursive: true);
        }
    }

    /// <summary>All that the stored marks say was given.</summary>
    static IEnumerable<GameItemConf> Marked()
    {
        var signIn = SignIn30.Instance;
        var pack = ConfigManager.Instance.cashShopConfMan.GetByPayId(Purchaser.ProductId(Shopper.Pack))!;
        var packs = PrefsWrap.GetString(Configure.string_buy_gift_id).Count(letter => letter == ':');
        return Enumerable.Range(0, signIn.SignIn30CurDay).Select(day => day % CheckIn.Days + 1)
            .Concat(SignIn30.giftDay.ToArray().Where(signIn.IsSignIn30GiftGot))
            .SelectMany(day => signIn.GetDailyAwardInfo(day)!.awardItemList)
            .Concat(Enumerable.Repeat(pack.awardInfo, packs).SelectMany(awards => awards));
    }

    /// <summary>Without the lives, which come and go with time.</summary>
    static IEnumerable<string> Counted(string gains) => gains.Split(':').Where(gain => GameItem.GetGameItem(gain).id <= (int)propsType.gold);
}
