namespace Zintaro.Tests;

public sealed class SingletonTests
{
    sealed class Plain : Singleton<Plain>;

    sealed class Heard : MonoSingleton<Heard>
    {
        public int Inits { get; private set; }

        protected override void Init() => Inits++;
    }

    [Fact]
    public void Each_world_has_one_of_its_own()
    {
        using var outer = new TestWorld();
        var first = Plain.Instance;
        using (new TestWorld())
            Assert.NotSame(first, Plain.Instance);
        Assert.Same(first, Plain.Instance);
    }

    [Fact]
    public void A_component_is_made_once_and_survives_the_scene()
    {
        using var test = new TestWorld();
        test.World.Scenes.Define("next", () => { });
        var made = Heard.Instance;
        Assert.Equal("Singleton ofHeard", made.Object.Name);
        Assert.Equal(1, made.Inits);

        test.World.Scenes.Open("next");
        Assert.Same(made, Heard.Instance);
        Assert.Single(test.World.Scenes.FindAll<Heard>());

        made.Object.Destroy();
        Assert.NotSame(made, Heard.Instance);
    }

    [Fact]
    public void A_component_that_the_scene_holds_is_the_one()
    {
        using var test = new TestWorld();
        var there = new SceneObject("there").Add<Heard>();
        Assert.Same(there, Heard.Instance);
    }
}
