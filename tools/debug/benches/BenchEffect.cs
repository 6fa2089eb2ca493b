namespace ZintaroTools;

/// <summary>Shows one of the missile's own effects anew whenever its object is woken.</summary>
public sealed class BenchEffect(string key) : Component
{
    public const string Mark = "UI/Play/Rocket/MissileSelected", Hit = "UI/Play/Jewel/ButterEff_Daji";
    public const string FastHit = "UI/Play/Rocket/Rocket_speeddaji", Target = "benchTarget";

    protected override void OnEnabled()
    {
        Object.DestroyChildren();
        SceneObject.From(World.Templates.Find(key), Object)?.Active = true;
    }

    [Template(Mark)]
    static void FurnishMark(SceneObject made) => made.Add(new BenchEffect("rocketAnim"));

    [Template(Hit)]
    static void FurnishHit(SceneObject made) => made.Add(new BenchEffect("butterflyHit"));

    [Template(FastHit)]
    static void FurnishFastHit(SceneObject made) => made.Add(new BenchEffect("rocketSpeedUPHit"));

    [Template(Target)]
    static void FurnishTarget(SceneObject made) => made.Add<SpriteView>().Sprite = made.World.Get<Pictures>().Find("jewel_blue");
}
