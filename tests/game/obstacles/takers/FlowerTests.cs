using static Zintaro.Tests.TakerField;

namespace Zintaro.Tests;

public class FlowerTests
{
    [Fact]
    public void A_colour_lights_its_petal_once_and_no_jewel_reads_as_blue()
    {
        using var field = new TakerField(Flower);
        var (flower, pink) = (field.Get<EleFlower>(), field.Match(jewelColor.pink));
        Assert.Equal(1, field.Taken(pink, pink));
        Assert.Equal(1, field.Taken(new HitArgs(), new HitArgs()));
        Assert.Equal([jewelColor.red, jewelColor.green, jewelColor.yellow], flower.GetUnLightedColor());

        var (owed, type) = (0, TargetType.None);
        flower.GetEleTargetNumAndType(ref owed, ref type);
        Assert.Equal((3, TargetType.Flower), (owed, type));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Effects_light_the_last_petal_last(int seed)
    {
        using var field = new TakerField(Flower, seed: seed);
        Assert.Equal(4, field.Taken(Effect(90), Effect(90), Effect(90), Effect(90)));
        Assert.Equal([jewelColor.yellow], field.Get<EleFlower>().GetUnLightedColor());
    }

    [Fact]
    public void A_windmill_beside_it_lights_nothing()
    {
        using var field = new TakerField(Flower, change: level => level.SetItemId(1, 0, itemDataType.middileJewel, 100));
        Assert.Equal(0, field.Taken(new HitArgs { neighborHit = true, jewel = field.Play.Level.GetJewel(1, 0) }));
    }

    [Fact]
    public void It_leaves_its_cell_to_whoever_has_taken_it_meanwhile()
    {
        using var field = new TakerField(Flower);
        field.WearTo(1);
        field.Taken(Direct);
        var newcomer = new SceneObject("newcomer").Add<EleCrate>();
        field.Play.Level.SetBlockLocation(newcomer, 0, 0);
        field.Settle();
        Assert.Same(newcomer, field.Standing);
    }
}
