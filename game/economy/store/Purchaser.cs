using System.Globalization;

/// <summary>Asks the store for a product, and turns what was bought into the game's goods.</summary>
public sealed partial class Purchaser : MonoSingleton<Purchaser>
{
    /// <summary>The store that the setting "store" names, until another is set.</summary>
    public IStore Store { get => field ??= BuildSettings.Instance.Store == StoreKind.Local ? new LocalStore() : new ClosedStore(); set; }

    /// <summary>Whether the store has yet to answer.</summary>
    public bool IsBuying { get; private set; }

    public static string ProductId(string? suffix) => $"{ApplicationWrap.StoreId}.{suffix}";

    public string GetProductPrice(CashShopInfo info) => info.GetPriceStr();

    /// <summary>Begins a purchase. While another one runs, it counts as cancelled.</summary>
    /// <param name="suffix">Such as "200coins".</param>
    /// <param name="answered">Hears once how it ended, after the goods were given.</param>
    public void BuyProduct(string suffix, Action<StoreAnswer>? answered = null)
    {
        if (IsBuying)
        {
            answered?.Invoke(StoreAnswer.Cancelled);
            return;
        }

        IsBuying = true;
        ShopWaiting.Open();
        var isAnswered = false;
        try
        {
            Store.Buy(ProductId(suffix), Hear);
        }
        catch (Exception e) when (!isAnswered)
        {
            Log.Exception(e, $"The purchase of \"{suffix}\"");
            Hear(StoreAnswer.NotAvailable);
        }

        void Hear(StoreAnswer answer)
        {
            if (isAnswered)
                return;
            isAnswered = true;
            IsBuying = false;
            Configure.instance.CloseShopWaittingWin();
            if (answer == StoreAnswer.Bought)
                ConfirmOrder(ProductId(suffix));
            else if (answer == StoreAnswer.NotAvailable)
                Events.PushEvent(EventNames.EVENT_MSG_BOX_SHOW, "IDS_MSGBOX_TITLE", "IDS_STORE_NOT_AVAILABLE");
            answered?.Invoke(answer);
        }
    }

    /// <summary>The store takes no money and names no order, so this one does not count as revenue.</summary>
    void ConfirmOrder(string id)
    {
        PurchaserBack(id);
        if (Products.GetByPayId(id) is { flatBuf.Price: var price })
            FireBaseWarp.Instance.PayLogEvent(orderId: null, id, price.ToString(CultureInfo.InvariantCulture), Player.GetOpenLevelStr());
    }
}
