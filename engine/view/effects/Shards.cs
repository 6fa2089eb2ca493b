using System.Collections.Frozen;
using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>What is left of a piece that breaks, for each kind of piece.</summary>
static class Shards
{
    const float Life = 0.6f;

    static readonly ParticleStyle Flying = new()
    {
        Burst = 4, Duration = 0, AtMost = 8, Life = (0.32f, 0.5f), Speed = (2.5f, 6.5f), Drag = 4.5f, Gravity = new Vector2(0, -11),
        Area = new Vector2(0.35f), Size = (0.75f, 1.45f), EndSize = 0.3f, EndColor = Color.White, Turn = (0, 360), Spin = (-540, 540),
    };

    static readonly ParticleStyle Glitter = new()
    {
        Blend = Blend.Additive, Burst = 3, Duration = 0, AtMost = 3, Life = (0.25f, 0.45f), Speed = (1, 3.5f), Drag = 4,
        Size = (0.5f, 1.1f), EndSize = 0, Turn = (0, 90),
    };

    static readonly ParticleStyle Dust = new()
    {
        Burst = 6, Duration = 0, AtMost = 6, Life = (0.35f, 0.55f), Speed = (0.6f, 1.8f), Drag = 3,
        Area = new Vector2(0.6f), Size = (0.3f, 0.55f), EndSize = 1.8f, Turn = (0, 360), StartColor = Color.White.WithAlpha(0.7f),
    };

    static readonly FrozenDictionary<string, EffectLook> Looks = new Dictionary<string, EffectLook>
    {
        ["ShatterEffectRed"] = Jewel("#FF6A5C", "#EE1232"),
        ["ShatterEffectGreen"] = Jewel("#8CF06A", "#18C244"),
        ["ShatterEffectBlue"] = Jewel("#7CCBFF", "#1677F6"),
        ["ShatterEffectPink"] = Jewel("#FFA0DC", "#FA45AE"),
        ["ShatterEffectYellow"] = Jewel("#FFF07A", "#FFC80A"),
        ["ShatterEffectOrange"] = Jewel("#FFC06A", "#FF7A06"),
        ["ShatterEffectOrb"] = Jewel("#FFFFFF", "#B3A5FF"),
        ["bubbleDestroyEffectPrefab"] = Jewel("#F8FEFF", "#9ADFFF"),
        ["MysteryBox_break"] = Jewel("#FFCB4A", "#8E7BFF"),
        ["lilipadDestroyEffectPrefab"] = Jewel("#A6E05A", "#3F9A4A"),
        ["sewageTankDestroyEffectPrefab"] = Jewel("#DDE1FA", "#7F86C8"),
        ["game/level/effect/IceShell1Break"] = Jewel("#F8FEFF", "#8AD4FA"),
        ["game/level/effect/IceShell2Break"] = Jewel("#E8FBFF", "#5CB6F0"),
        ["dustPrefab"] = new EffectLook { Life = Life, Sparks = [new(Dust, "smoke")] },
    }.ToFrozenDictionary();

    [Template("ShatterEffectRed"), Template("ShatterEffectGreen"), Template("ShatterEffectBlue"), Template("ShatterEffectPink")]
    [Template("ShatterEffectYellow"), Template("ShatterEffectOrange"), Template("ShatterEffectOrb"), Template("bubbleDestroyEffectPrefab")]
    [Template("MysteryBox_break"), Template("lilipadDestroyEffectPrefab"), Template("sewageTankDestroyEffectPrefab"), Template("dustPrefab")]
    [Template("game/level/effect/IceShell1Break"), Template("game/level/effect/IceShell2Break")]
    static void Furnish(SceneObject made, string key) => Looks[key].Furnish(made);

    static EffectLook Jewel(string light, string tone) => new()
    {
        Clip = "ShatterEffect_common",
        Life = Life,
        Pictures = [new("glow") { Color = Color.Hex(light) }, new("ring") { Color = Color.Hex(light) }],
        Sparks =
        [
            new(Flying with { StartColor = Color.Hex(tone) }, "shard"),
            new(Flying with { StartColor = Color.Hex(light) }, "shard"),
            new(Glitter with { StartColor = Color.Hex(light) }, "spark"),
        ],
    };

    // Special is for pieces that a blast breaks: its own light is there already.
    [Clips]
    static string Clips() => """
        ShatterEffect_common
          scale glow: 0 1, 0.06 1.7, 0.24 1.2, 0.6 1
          alpha glow: 0 0.8, 0.05 1, 0.2 0, 0.6 0
          scale ring: 0 0.5, 0.24 1.45, 0.6 1.45
          alpha ring: 0 0.55, 0.08 0.4, 0.2 0, 0.6 0

        ShatterEffect_Special
          scale glow: 0 0.5, 0.06 1, 0.2 0.8, 0.6 0.8
          alpha glow: 0 0.3, 0.04 0.6, 0.16 0, 0.6 0
          alpha ring: 0 0, 0.6 0
        """;
}
