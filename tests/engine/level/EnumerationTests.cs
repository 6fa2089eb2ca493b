namespace Zintaro.Tests;

public class EnumerationTests
{
    [Theory]
    [InlineData("Crate", TargetType.Crate)]
    [InlineData("crate", TargetType.None)]
    [InlineData("5", TargetType.None)]
    [InlineData("", TargetType.None)]
    [InlineData(null, TargetType.None)]
    [InlineData("no such target", TargetType.None)]
    public void A_target_is_known_by_its_exact_name(string? name, TargetType expected) =>
        Assert.Equal(expected, GameEnumFunc.strToTargetType(name));

    [Fact]
    public void An_unknown_colour_falls_back_to_blue_by_name_and_to_red_by_number()
    {
        Assert.Equal(jewelColor.blue, GameEnumFunc.colorStrToEnum("Red"));
        Assert.Equal(itemType.BLUE_JEWEL, GameEnumFunc.GetItemTypeByColor(""));
        Assert.Equal("red", GameEnumFunc.colorEnumToStr(jewelColor.NONE));
        Assert.Equal("", GameEnumFunc.GetStrByItemType(itemType.RANDOM_COLOR));
    }

    [Fact]
    public void Every_colour_keeps_its_identity_through_names_kinds_and_targets()
    {
        for (var color = jewelColor.red; color < jewelColor.COUNT; color++)
        {
            var name = GameEnumFunc.colorEnumToStr(color);
            Assert.Equal(color, GameEnumFunc.colorStrToEnum(name));
            Assert.Equal(color, GameEnumFunc.GetJewelColorByItemType(GameEnumFunc.GetItemTypeByColor(name)));
            Assert.Equal(color, GameEnumFunc.GetJewelColorByTargetType(GameEnumFunc.strToTargetType(name)));
        }
    }

    [Fact]
    public void Goods_outside_their_range_get_the_documented_answer()
    {
        Assert.Equal(propsType.seasonHeadFrame1, GameEnumFunc.GetCurFrame(0));
        Assert.Equal(propsType.seasonHeadFrame1, GameEnumFunc.GetCurFrame(5));
        Assert.Equal(propsType.seasonHead4, GameEnumFunc.GetCurHeadIcon(4));
        Assert.Equal(ConsumeType.buyreset, GameEnumFunc.GetConsume(propsType.reset));
        Assert.Equal(ConsumeType.none, GameEnumFunc.GetConsume(propsType.gold));
        Assert.Equal(0, GameEnumFunc.GetScoreByPowerUpType((powerUpType)(-1)));
    }
}
