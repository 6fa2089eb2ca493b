namespace Zintaro.Tests;

/// <summary>What the small views show of an award.</summary>
public sealed class ItemViewTests : IDisposable
{
    readonly WindowScreen _screen = new();

    public void Dispose() => _screen.Dispose();

    [Theory]
    [InlineData("7#39", "coin", "x39")]
    [InlineData("7#100", "coin_pile_3", "x100")]
    [InlineData("9#0#30", "life_infinite", "30min")]
    [InlineData("9#1#30", "life_infinite", "x30min")]
    [InlineData("53#500100", "coin_pile_1", "x?")]
    [InlineData("3#5", "booster_hammer", "x5")]
    [InlineData("1#4", "booster_double_missile_start", "x4")]
    [InlineData("1#5", "booster_bomb_start", "x5")]
    [InlineData("10003#1", "chest_closed", "x1")]
    public void An_icon_has_a_picture_and_an_amount(string award, string picture, string amount)
    {
        FireBaseABVersion.SetABValue(FireBaseABVersion.PRELUDE_PROP, 0);
        var icon = ItemIconControl.On(_screen.Canvas.Object, 100);
        icon.SetInfo(GameItem.GetGameItem(award), showBg: false, showNum: true);
        Assert.Equal((picture, amount), (icon.image.Sprite!.Name, icon.countText.Text));
    }

    [Theory]
    [InlineData("7#100", ItemTipsControl.TipsType.other, false, 0)]
    [InlineData("53#500100", ItemTipsControl.TipsType.other, true, 1)]
    [InlineData("7#100", ItemTipsControl.TipsType.snailRacing, false, 1)]
    [InlineData("7#100:3#1", ItemTipsControl.TipsType.other, false, 2)]
    public void A_tip_lists_a_single_award_only_for_a_reason(string awards, ItemTipsControl.TipsType type, bool randomGold, int icons)
    {
        var tip = SceneObject.From(_screen.World.Templates.Find(ItemTipsControl.ItemTip), _screen.Canvas.Object)!.Get<ItemTipsControl>()!;
        tip.SetTipInfo("IDS_REWARD_TITLE", GameItem.GetGameItems(awards), type, randomGold: randomGold);
        Assert.Equal((icons, "Your reward!"), (tip.Object.GetAllBelow<ItemIconControl>().Count, tip.TipsText.Text));
    }

    [Theory]
    [InlineData("10001#1", null, EventNames.EVENT_SHOW_GIFT_PACK_ITEMS)]
    [InlineData("9#1#30", "30min", EventNames.EVENT_CLOSE_GIFT_PACK_ITEMS)]
    public void A_pack_hides_its_count_and_asks_to_be_looked_into(string award, string? amount, string raised)
    {
        var view = GiftPackItemTips.Show(GameItem.GetGameItems(award), _screen.Canvas.Object, Vector3.Zero).Object.GetBelow<ItemControl>()!;
        object? sender = null;
        EventSystem.Instance.RegisterEventHandle(raised, (_, p) => sender = p);
        _screen.Click(view.Object);
        Assert.Equal((amount, view), (view.Num.Object.Active ? view.Num.Text : null, sender));
    }
}
