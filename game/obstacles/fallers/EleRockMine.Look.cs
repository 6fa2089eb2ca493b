namespace VoZurovaRevevo.Triple;

/// <content>The cracks glow wider with each hit; then the fuse burns, and the stone swells until it bursts.</content>
public sealed partial class EleRockMine
{
    const string Explosion = "rockMineExplosion";

    static readonly Vector2 EndOfFuse = new(0.31f, 0.33f);

    static readonly Rubble Rock = new("bit_rock", "#F2DCB0", "#B98C5C");

    static readonly StateTable States = new()
    {
        { "MineRest", "MineRest" }, { "any", "MineHit", "hit" }, { "any", "MineFuse", "mortalstrike" },
        { "MineHit", "MineFuse", "end leve=0" }, { "MineHit", "MineRest" },
    };

    [Template("game/level/element/rockMine")]
    static void Furnish(SceneObject made)
    {
        var mine = FurnishBody<EleRockMine>(made);
        var picture = mine.JewelPic!.Object;
        mine.JewelTipsAni!.Family = "mine";
        mine.animator = picture.Playing(States);
        mine.animatorHandle = made.Add<AnimatorHandle>();
        mine.Mine_drop = picture.Add<ClipPlayer>(player => player.Clip = nameof(Mine_drop));
        picture.Add<ThrowerMotion>();

        var fuse = new EffectLook { Stays = true, Parts = [.. Rock.Hit().Parts, new EffectSparks("fuse", Sparks.Fuse, "spark", "ember") { Place = EndOfFuse }] };
        mine.StoneBreakSceneObject = [Add(fuse), Add(Rock.Hit()), Add(Rock.Hit())];
        mine.BreakEffects = SceneObject.From(made.World.Templates.Find(Explosion), made);

        SceneObject Add(EffectLook look)
        {
            var effect = new SceneObject("crack", made);
            look.Furnish(effect);
            return effect;
        }
    }

    [Template(Explosion)]
    static void FurnishExplosion(SceneObject made)
    {
        var blast = Blasts.Blast(size: 0.72f);
        (blast with { Parts = [.. blast.Parts, .. Rock.Break(side: 2).Parts.Skip(1)] }).Furnish(made);
    }

    // Other pieces shrink away when they break; a mine stays until its fuse has burnt down.
    [Clips]
    static string Clips() => """
        mine/JewelBreak
          scale: 0 1

        MineRest
          turn:  0 0, 2.8 0, 2.86 -2.5, 2.94 2.5, 3.02 -1.5, 3.1 0, 4.1 0
          scale: 0 1, 4.1 1

        MineHit
          scale: 0 1, 0.05 1.12 0.88, 0.12 0.96 1.05, 0.2 1
          turn:  0 0, 0.04 -7, 0.11 5, 0.2 0

        MineFuse
          scale: 0 1, 0.12 1.12, 0.22 1.02, 0.34 1.18, 0.44 1.08, 0.68 1.38
          turn:  0 0, 0.2 -4, 0.3 4, 0.38 -6, 0.46 6, 0.53 -7, 0.6 7, 0.68 0
          color: 0 #FFFFFF, 0.12 #FFB090, 0.22 #FFFFFF, 0.34 #FF9070, 0.44 #FFFFFF, 0.68 #FF7850

        Mine_drop
          offset: 0 0 0, 0.05 0 -0.05, 0.14 0 0.03, 0.22 0 0
        """;
}
