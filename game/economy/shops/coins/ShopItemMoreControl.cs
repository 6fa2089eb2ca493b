/// <summary>The button below the cards, which shows all offers or only the first.</summary>
public sealed class ShopItemMoreControl : ShopCard
{
    /// <summary>The button of the collapsed view.</summary>
    public SceneObject ShowMore { get; private set; } = null!;

    /// <summary>The button of the expanded view.</summary>
    public SceneObject ShowOne { get; private set; } = null!;

    public static ShopItemMoreControl On(SceneObject list, float height, Action showMore, Action showOne)
    {
        var card = new ShopItemMoreControl();
        var row = card.AddRow(list, height, picture: null);
        var place = new Layout(card.BgObj, ShopWinControl.widthGift).At(Anchor.Top, new Vector2(0, -50));
        card.ShowMore = AddButton(place, "IDS_SHOP_MORE", showMore, pointsUp: false);
        card.ShowOne = AddButton(place, "IDS_SHOP_FEWER", showOne, pointsUp: true);
        row.Add(card);
        return card;
    }

    static SceneObject AddButton(Layout place, string text, Action pressed, bool pointsUp)
    {
        var button = place.Button(text, pressed, ButtonLook.Blue with { TextSize = 60 }).Button.Object;
        new Layout(button, place.Width).Picture("shop_arrow", 70).Object.LocalScale = new Vector2(1, pointsUp ? -1 : 1);
        return button;
    }
}
