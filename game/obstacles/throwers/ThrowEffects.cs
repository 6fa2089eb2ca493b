using System.Collections.Frozen;

namespace VoZurovaRevevo.Triple;

/// <summary>The effects of the throwers and of what they throw.</summary>
static class ThrowEffects
{
    public const string Landed = "trophyJewelEffPrefab", NestFrays = "NestFrays";

    /// <summary>The child of a flying piece that leaves its trail.</summary>
    public const string Trail = "trail";

    const float Life = 0.7f;

    /// <summary>Below the shadows: in one order with them, trails and shadows would take turns, and a draw call each.</summary>
    const int TrailOrder = Header.AboveTheHeader - 2;

    static readonly Color Water = Color.Hex("#9ADFFF");

    static readonly ParticleStyle Drops = Rubble.Heavy with { Size = (0.4f, 0.7f), Direction = (40, 140), Area = new Vector2(0.3f) };

    static readonly ParticleStyle Rising = Rubble.Airy with { Speed = (1, 3.5f), Gravity = new Vector2(0, 5), Size = (0.5f, 1.3f), EndSize = 1, Turn = 0, Spin = 0 };

    static readonly ParticleStyle Twigs = Rubble.Heavy with { Life = (0.4f, 0.58f), Area = new Vector2(1.5f, 0.6f) };

    public static readonly EffectSparks BubbleTrail = new(Trail, Sparks.Trail with { Blend = Blend.Normal, PerUnit = 2, Size = (0.5f, 1.1f) }, "small_bubble");

    public static readonly EffectLook NestFallsApart = new()
    {
        Life = Life,
        Parts = [Burst(Sparks.Dust with { Area = new Vector2(1.4f), StartColor = Color.Hex("#F0B468B0") }, 8, "smoke"), Burst(Twigs, 14, "nest_twig")],
    };

    static readonly EffectSparks LightTrail = new(Trail, Sparks.Trail, "spark") { TakesColor = true };

    static readonly FrozenDictionary<string, EffectLook> Looks = new Dictionary<string, EffectLook>
    {
        [Landed] = new()
        {
            Clip = "ThrowLands",
            Parts = [new EffectPicture("glow"), new EffectPicture("ring"), Burst(Sparks.Glitter with { Speed = (2.5f, 5) }, 5, "spark")],
        },
        ["JarFills"] = Of(Burst(Drops, 4, "drop") with { TakesColor = true, Place = new(0, 0.25f) }),
        ["JarBursts"] = Of(
            Burst(Drops with { Speed = (5, 9), Direction = (60, 120) }, 6, "drop") with { TakesColor = true, Place = new(0, 0.35f) },
            Burst(Sparks.Glitter, 4, "spark") with { TakesColor = true, Place = new(0, 0.4f) }),
        ["PufferfishGulps"] = Of(Burst(Rising, 4, "small_bubble")),
        ["PufferfishBlows"] = Of(Burst(Rising with { Speed = (3, 7) }, 12, "small_bubble")),
        ["SharkSplashes"] = Of(Burst(Drops with { Area = new Vector2(0.7f, 0.3f), StartColor = Water }, 7, "drop")),
        [NestFrays] = Of(Burst(Twigs, 6, "nest_twig") with { Place = new(0, -0.3f) }),
        ["LilyPadSheds"] = Ripples(Burst(Rubble.Airy, 5, "lily_petal")),
        ["lilipadDestroyEffectPrefab"] = Ripples(Burst(Drops with { StartColor = Water }, 4, "drop"), Burst(Rubble.Airy, 5, "lily_leaf")),
    }.ToFrozenDictionary();

    /// <summary>For templates: gives a piece that is thrown its trail and its picture, the child "icon". It sleeps until it flies.</summary>
    public static SpriteView FurnishFlying(SceneObject made, string picture, EffectSparks? trail = null, bool castsShadow = true)
    {
        made.Active = false;
        EffectPart[] parts = [trail ?? LightTrail, new EffectPicture(picture) { Name = "icon", Blend = Blend.Normal }];
        new EffectLook { Parts = parts, Order = TrailOrder }.FurnishParts(made);
        var icon = made.Child("icon")!.Get<SpriteView>()!;
        icon.Order = Header.AboveTheHeader;
        if (castsShadow)
            icon.Object.Add<Qv_SceneObject2DShadow>();
        return icon;
    }

    static EffectSparks Burst(ParticleStyle style, int count, string picture) => new(picture, style with { Burst = count, AtMost = count }, picture);

    static EffectLook Of(params EffectPart[] parts) => new() { Life = Life, Parts = parts };

    static EffectLook Ripples(params EffectPart[] parts) => new() { Clip = "Ripples", Parts = [new EffectPicture("ring") { Color = Water }, .. parts] };

    [Template(Landed), Template("JarFills"), Template("JarBursts"), Template("PufferfishGulps"), Template("PufferfishBlows"), Template("SharkSplashes")]
    [Template(NestFrays), Template("LilyPadSheds"), Template("lilipadDestroyEffectPrefab")]
    static void Furnish(SceneObject made, string key)
    {
        Looks[key].Furnish(made);
        // A piece that breaks plays the clips of splinters on its effect.
        made.Get<ClipPlayer>()!.Family = "water";
    }

    // The glow is brightest when the jewel below it is replaced.
    [Clips]
    static string Clips() => """
        ThrowLands
          scale glow: 0 0.8, 0.1 1.7, 0.45 1.2
          alpha glow: 0 0.2, 0.1 0.9, 0.28 0, 0.45 0
          scale ring: 0 0.6, 0.1 0.7, 0.36 1.6
          alpha ring: 0 0, 0.1 0.7, 0.34 0, 0.45 0

        """ + string.Concat(new[] { "Ripples", "water/ShatterEffect_common", "water/ShatterEffect_Special" }.Select(static name => $"""
        {name}
          scale ring: 0 0.7, 0.4 1.6
          alpha ring: 0 0.8, 0.38 0, 0.7 0

        """));
}
