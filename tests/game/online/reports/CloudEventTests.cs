using GameEngine;

namespace Zintaro.Tests;

public sealed class CloudEventTests
{
    static FireBaseWarp Cloud => FireBaseWarp.Instance;

    static List<string> Orders => Reports.Events.FindAll(static line => line.StartsWith(FireBaseWarp.PAY, StringComparison.Ordinal));

    [Fact]
    public void Events_keep_the_order_and_the_types_of_their_parameters()
    {
        using var game = new Reporter();
        Cloud.FireBaseLogEvent(FireBaseWarp.UPDATE_AWARD, 123456, -1);
        Cloud.CommentEvent(2, "4", "");
        Cloud.TowerExceptionLogEvent(5, 3);
        Cloud.FireBaseLogEvent_string(FireBaseWarp.LEVEL_ACTION_OPERATION, 1, "enter");
        SendMapErrorEvent.SendOverlapLogEvent(new object[] { "7", "3,4" });
        SendMapErrorEvent.SendNotMatchLogEvent(new object[] { "7" });
        Assert.Equal(
            [
                "m4_update_award id='123456' customvalue='000-1'", "m4_action_comment star=2 star='4' reason=''",
                "m4_tower_excpetion floorIndex=5 floorCount=3", "m4_level_overlap Err='3,4' Level='00007'",
            ],
            Reports.Events);
    }

    [Fact]
    public void Without_the_services_only_exceptions_and_revenue_are_told()
    {
        const string shop = "value=4.99 currency='USD' precisionType='0' adNetwork='googlepay' Level='00012'";
        using var game = new Reporter("remoteConfig=off");
        Cloud.GameLogEvent(13, 12);
        Cloud.ExceptionLogEvent(7);
        Cloud.RevenueShopLogEvent(4.99, "00012");
        Assert.Equal(["m4_exception id=7", $"m4_revenue_shop {shop}", $"m4_revenue {shop}"], Reports.Events);
    }

    [Theory]
    [InlineData(StoreAnswer.Bought, 1)]
    [InlineData(StoreAnswer.Cancelled, 0)]
    public void An_order_is_told_when_the_store_confirms_it(StoreAnswer answer, int orders)
    {
        using var game = new Launch(12);
        game.Arrive();
        Purchaser.Instance.Store = new Answering(answer);
        Purchaser.Instance.BuyProduct("200coins");

        var id = Purchaser.ProductId("200coins");
        var price = ConfigManager.Instance.cashShopConfMan.GetByPayId(id)!.GetPriceStr().TrimStart('$');
        Assert.Equal((orders, 0d), (Orders.Count, AdsRevenue.Instance.oneDayTotalValue));
        Assert.All(Orders, line => Assert.EndsWith($"orderId='' itemId='{id}' money='{price}' Level='00012' value={price}", line));
    }

    [Theory]
    [InlineData("GPA.1", "1.50", 1, 1.5)]
    [InlineData("local", "1.50", 1, 0)]
    [InlineData(null, "1.50", 1, 0)]
    [InlineData("GPA.1", "$1.50", 0, 0)]
    [InlineData("GPA.1", "NaN", 0, 0)]
    public void An_order_counts_as_revenue_when_it_was_paid(string? order, string money, int events, double revenue)
    {
        using var game = new Reporter();
        Cloud.PayLogEvent(order, "coins", money, "12");
        Assert.Equal((events, revenue), (Orders.Count, AdsRevenue.Instance.oneDayTotalValue));
        Assert.All(Orders, told => Assert.EndsWith("itemId='coins' money='1.50' Level='00012' value=1.5", told));
    }

    sealed class Answering(StoreAnswer given) : IStore
    {
        public void Buy(string productId, Action<StoreAnswer> answer) => answer(given);
    }
}
