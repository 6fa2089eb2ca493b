/// <summary>Whether the discounted pack of this period has been bought.</summary>
public sealed class DiscountGiftPackData
{
    const string BoughtKey = "discountgiftpack_buyflag";

    public bool isBought => PrefsWrap.GetInt(BoughtKey) == 1;

    public void Buy(string productId) => TripleEngineData.instance.SaveData(BoughtKey, 1);
}
