using ZintaroEngine;

/// <summary>Knows which discounted pack is offered from which level on.</summary>
public sealed class DiscountGiftPackConfMan : ConfMan<DiscountGiftPackFlatBuf>
{
    /// <summary>The packs by rising levels.</summary>
    public List<DiscountGiftPackConf> discountGiftPackConfList { get; } = [];

    /// <summary>The level of the first pack.</summary>
    public int minOpenLevel { get; private set; }

    /// <summary>The levels at which a new offer begins, rising.</summary>
    public List<int> openLevelList { get; } = [];

    /// <summary>The pack for a player whose opened level this is; null before the first one.</summary>
    public DiscountGiftPackConf? GetInfo(int level)
    {
        for (var i = discountGiftPackConfList.Count - 1; i >= 0; i--)
            if (discountGiftPackConfList[i].startLevel <= level)
                return discountGiftPackConfList[i];
        return null;
    }

    protected override void Clear()
    {
        discountGiftPackConfList.Clear();
        openLevelList.Clear();
    }

    protected override void Add(DiscountGiftPackFlatBuf row, int index) => discountGiftPackConfList.Add(new DiscountGiftPackConf
    {
        startLevel = checked((int)row.Level),
        productID = row.Product,
        rewardList = row.ReadAwards(),
    });

    protected override void End(bool whole)
    {
        discountGiftPackConfList.Sort(static (a, b) => a.startLevel.CompareTo(b.startLevel));
        openLevelList.AddRange(discountGiftPackConfList.Select(pack => pack.startLevel));
        if (openLevelList.Count > 0)
            minOpenLevel = openLevelList[0];
    }
}
