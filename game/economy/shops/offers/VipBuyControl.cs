/// <summary>A window that sells the VIP track of a pass, and closes when that has been granted.</summary>
/// <param name="grantedEvent">The event that tells that it has been granted.</param>
public abstract class VipBuyControl(string grantedEvent) : Component
{
    readonly string[] _eventList = [grantedEvent];

    /// <summary>The season or the festival.</summary>
    public int ActId { get; protected set; }

    public LocalizationText NameText { get; protected set; } = null!;
    public PriceButton BuyButton { get; protected set; } = null!;
    public Label priceText => BuyButton.Price;

    /// <summary>Whether the store has been asked, and has not refused.</summary>
    public bool buying { get; private set; }

    /// <summary>False once the pass has ended, which it may have done while the window was open.</summary>
    protected abstract bool IsForSale { get; }

    /// <summary>The suffix by which the store knows the pass.</summary>
    protected abstract string? Product { get; }

    public void BuyClick()
    {
        if (buying || Product is not { } product)
            return;
        if (!IsForSale)
        {
            Get<Popup>()!.Close();
            return;
        }

        buying = true;
        Purchaser.Instance.BuyProduct(product, answer => buying = answer == StoreAnswer.Bought);
    }

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(_eventList, EventProcess);

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(_eventList, EventProcess);

    void EventProcess(string cmd, object? p) => Get<Popup>()?.Close();
}
