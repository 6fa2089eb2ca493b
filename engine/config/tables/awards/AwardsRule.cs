using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Whatever a table gives away exists, and can be given in that place.</summary>
public sealed class AwardsRule : IContentRule
{
    const int RandomCoins = (int)GameEnum.propsType.randomGold;
    const int NoAds = (int)GameEnum.propsType.hideAd;
    const int TowerLife = (int)GameEnum.propsType.pointGoldLife;

    public IEnumerable<Fault> Check(ContentSources sources)
    {
        var items = TableFile.ReadRows<PropsFlatBuf>().Select(row => row.ID)
            .Concat(TableFile.ReadRows<GiftPackFlatBuf>().Select(row => row.ID)).ToHashSet();

        return Of<CashShopFlatBuf>().Concat(Of<CollectionMissionFlatBuf>()).Concat(Of<CrownGroupAwardFlatBuf>()).Concat(Of<DailyCheckInFlatBuf>())
            .Concat(Of<DailyTaskFlatBuf>()).Concat(Of<DiscountGiftPackFlatBuf>()).Concat(Of<FestivalFlatBuf>(randomCoins: false))
            .Concat(Of<GoldShopFlatBuf>()).Concat(Of<LoopLevelAwardFlatBuf>()).Concat(Of<LuckySpinFlatBuf>(randomCoins: false))
            .Concat(Of<MoonWardFlatBuf>()).Concat(Of<SeasonFlatBuf>()).Concat(Of<SnailRacingFlatBuf>()).Concat(Of<StaraWardFlatBuf>())
            .Concat(Of<SuperTreasureFlatBuf>()).Concat(Of<TowerAwardFlatBuf>()).Concat(Of<TurtleContestFlatBuf>()).Concat(InPacks());

        IEnumerable<Fault> Of<TRow>(bool randomCoins = true) where TRow : TableRow, ITableRow, new()
        {
            var file = TableFile.PathOf<TRow>();
            foreach (var (index, row) in TableFile.ReadRows<TRow>(file).Index())
            {
                foreach (var award in row.AllAwards(TRow.Columns))
                {
                    if (Wrong(award.id) is { } sentence)
                        yield return sources.InRow(file, index, sentence);
                    else if (award.id == RandomCoins && !randomCoins)
                        yield return sources.InRow(file, index, "this table can't give random coins");
                    else if (award.id == TowerLife && typeof(TRow) != typeof(GoldShopFlatBuf))
                        yield return sources.InRow(file, index, "a life for the tower is lost on a player who has them all: only the shop can give it");
                    else if (award.num < 0 || award.minute < 0)
                        yield return sources.InRow(file, index, $"the award {award.id} takes something away");
                }
            }
        }

        IEnumerable<Fault> InPacks()
        {
            var file = TableFile.PathOf<GiftPackFlatBuf>();
            foreach (var (index, row) in TableFile.ReadRows<GiftPackFlatBuf>(file).Index())
                foreach (var item in (row.Items ?? "").Split('|'))
                    if (Wrong(ZtUtil.StrToInteger(item.Split(',')[0], 0)) is { } sentence)
                        yield return sources.InRow(file, index, sentence);
        }

        string? Wrong(int id) => id switch
        {
            NoAds => "ads end only by a purchase; an award of it would be lost when the game ends",
            _ when !items.Contains(id) => $"nothing has the id {id}",
            _ => null,
        };
    }
}
