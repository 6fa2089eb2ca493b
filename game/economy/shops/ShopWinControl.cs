/// <summary>The window that sells coins and gift packs. It has no template yet.</summary>
public sealed class ShopWinControl : Component
{
    public Label? CoinText { get; set; }

    /// <summary>Whether the view is collapsed.</summary>
    public bool ShopItemMoreShow { get; set; } = true;

    public void ShowNextGift(bool ShowEffect)
    {
    }

    public void ShowAllGift(bool ShowEffect)
    {
    }

    /// <summary>Counts the coins that are shown up to those that the player has.</summary>
    public void updateCoin2()
    {
    }
}
