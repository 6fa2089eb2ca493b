using System.Collections.Frozen;

namespace VoZurovaRevevo.Triple;

/// <summary>The light around special pieces: when they are made, while they wait, and when a piece changes its place or its shell.</summary>
static class Makings
{
    static readonly Color Pearl = Color.Hex("#EDE6FF"), Gold = Color.Hex("#FFE9A8");

    static readonly ParticleStyle Glints = new()
    {
        Blend = Blend.Additive,
        PerSecond = 1.6f,
        AtMost = 4,
        Life = (0.45f, 0.7f),
        Speed = 0,
        Area = new(0.7f, 0.6f),
        Size = (0.35f, 0.65f),
        EndSize = 0.1f,
        Turn = (0, 45),
        Spin = (-60, 60),
        Follows = true,
    };

    /// <summary>The quiet flicker of a fuse that waits.</summary>
    static readonly ParticleStyle Glow = new()
    {
        Blend = Blend.Additive,
        PerSecond = 3,
        AtMost = 3,
        Life = (0.6f, 0.9f),
        Speed = 0,
        Size = (0.9f, 1.3f),
        EndSize = 0.7f,
        StartColor = Color.White.WithAlpha(0.6f),
        Follows = true,
    };

    static readonly FrozenDictionary<string, EffectLook> Looks = new Dictionary<string, EffectLook>
    {
        ["synthesisMainJewelStart"] = new()
        {
            Clip = "Gathering",
            Parts = [new EffectPicture("glow", 2) { Color = Pearl }, new EffectPicture("ring", 2.6f) { Color = Pearl }],
        },
        ["synthesisMainJewelEnd"] = new()
        {
            Clip = "Making",
            Parts =
            [
                new EffectPicture("glow", 2.6f) { Color = Gold },
                new EffectPicture("ring", 2.1f) { Color = Pearl },
                new EffectSparks("glitter", Sparks.Glitter with { Burst = 8, AtMost = 8, Speed = (3, 6.5f), Life = (0.35f, 0.6f) }, "spark"),
            ],
        },
        ["resetJewelEffect"] = new() { Clip = "Whisk", Parts = [new EffectPicture("glow", 1.2f) { Color = Pearl }, new EffectPicture("spark", 1.6f)] },
        ["rocketWithPowerupsEffectPrefab"] = new()
        {
            Clip = "Making",
            Parts =
            [
                new EffectPicture("glow", 3) { Color = Gold },
                new EffectPicture("ring", 2.6f) { Color = Gold },
                new EffectSparks("embers", Sparks.Embers with { Speed = (3, 7) }, "ember"),
            ],
        },
        ["jewelSilverPrefab"] = new() { Stays = true, Layer = Layers.Cage, Order = 4, Parts = [new EffectSparks("glints", Glints, "spark")] },
        ["bombFirePrefab"] = new()
        {
            Stays = true,
            Layer = Layers.Cage,
            Order = 4,
            Parts = [new EffectSparks("fuse", Glow, "ember") { Place = new(0.34f, 0.33f) }],
        },
    }.ToFrozenDictionary();

    [Template("synthesisMainJewelStart"), Template("synthesisMainJewelEnd"), Template("resetJewelEffect"), Template("rocketWithPowerupsEffectPrefab")]
    [Template("jewelSilverPrefab"), Template("bombFirePrefab")]
    static void Furnish(SceneObject made, string key) => Looks[key].Furnish(made);

    [Clips]
    static string Clips() => """
        Gathering
          scale ring: 0 1, 0.18 0.3, 0.24 0.25
          alpha ring: 0 0, 0.06 0.7, 0.18 0.5, 0.24 0
          scale glow: 0 0.3, 0.18 0.9, 0.24 0.5
          alpha glow: 0 0, 0.18 0.9, 0.24 0

        Making
          scale glow: 0 0.3, 0.07 1, 0.4 0.75, 0.6 0.7
          alpha glow: 0 0.7, 0.08 0.5, 0.3 0, 0.6 0
          scale ring: 0 0.3, 0.24 1.05, 0.6 1.1
          alpha ring: 0 0.9, 0.12 0.7, 0.32 0, 0.6 0

        Whisk
          scale glow:  0 0.4, 0.1 1, 0.35 0.6
          alpha glow:  0 0, 0.08 0.7, 0.35 0
          scale spark: 0 0, 0.12 1, 0.3 0, 0.35 0
          turn spark:  0 -40, 0.35 40
        """;
}
