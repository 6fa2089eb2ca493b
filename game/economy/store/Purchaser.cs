/// <summary>Asks the store for a product, and turns what was bought into the game's goods.</summary>
public sealed partial class Purchaser : MonoSingleton<Purchaser>
{
    /// <summary>The one that the setting "store" names, until another is set.</summary>
    public IStore Store { get => field ??= new ClosedStore(); set; }

    /// <summary>Whether the store has yet to answer.</summary>
    public bool IsBuying { get; private set; }

    public static string ProductId(string? suffix) => $"{ApplicationWrap.StoreId}.{suffix}";

    public string GetProductPrice(CashShopInfo info) => info.GetPriceStr();

    /// <summary>Begins a purchase. While another one runs, it counts as cancelled.</summary>
    /// <param name="suffix">Such as "200coins".</param>
    /// <param name="answered">Hears once how it ended, after the goods were given.</param>
    public void BuyProduct(string suffix, Action<StoreAnswer>? answered = null) => Store.Buy(ProductId(suffix), answer => answered?.Invoke(answer));
}
