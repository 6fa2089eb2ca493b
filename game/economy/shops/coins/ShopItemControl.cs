/// <summary>The card of a coin pack.</summary>
public sealed class ShopItemControl : ShopOfferCard
{
    public Image ItemIcon { get; private set; } = null!;

    public static ShopItemControl On(SceneObject list, float height, string picture)
    {
        var card = new ShopItemControl();
        var row = card.AddRow(list, height, "card_paper");
        var field = Layout.PictureOn(card.BgObj, "card_coins");
        field.Frame.Hold(Anchor.TopLeft, new Vector2(340, 202), new Vector2(7, -6));
        card.ItemIcon = Layout.PictureOn(field.Object, picture, Anchor.Center, 256, new Vector2(-14, 10));
        Layout.PictureOn(card.BgObj, "coin", Anchor.TopLeft, 72, new Vector2(356, -72));
        card.GoldText = card.Line("", 70, Letterings.OnPaper, new Vector2(438, -62), width: 270);
        card.AddBuyButton(Anchor.Right, new Vector2(-28, 8), scale: 0.72f);
        row.Add(card);
        return card;
    }

    public override void SetInit(CashShopInfo entry)
    {
        base.SetInit(entry);
        GoldText?.Text = $"x{entry.GetCoin()}";
    }
}
