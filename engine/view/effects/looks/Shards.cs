using System.Collections.Frozen;

namespace VoZurovaRevevo.Triple;

/// <summary>What is left of a piece that breaks, for each kind of piece.</summary>
static class Shards
{
    const float Life = 0.6f;

    static readonly FrozenDictionary<string, EffectLook> Looks = new Dictionary<string, EffectLook>
    {
        ["ShatterEffectRed"] = Jewel(jewelColor.red),
        ["ShatterEffectGreen"] = Jewel(jewelColor.green),
        ["ShatterEffectBlue"] = Jewel(jewelColor.blue),
        ["ShatterEffectPink"] = Jewel(jewelColor.pink),
        ["ShatterEffectYellow"] = Jewel(jewelColor.yellow),
        ["ShatterEffectOrange"] = Jewel(jewelColor.orange),
        ["ShatterEffectOrb"] = Splinters("#FFFFFF", "#B3A5FF"),
        ["bubbleDestroyEffectPrefab"] = Splinters("#F8FEFF", "#9ADFFF"),
        ["MysteryBox_break"] = Splinters("#FFCB4A", "#8E7BFF"),
        ["sewageTankDestroyEffectPrefab"] = Splinters("#DDE1FA", "#7F86C8"),
        ["game/level/effect/IceShell1Break"] = Splinters("#F8FEFF", "#8AD4FA"),
        ["game/level/effect/IceShell2Break"] = Splinters("#E8FBFF", "#5CB6F0"),
        ["dustPrefab"] = new EffectLook { Life = Life, Parts = [new EffectSparks("dust", Sparks.Dust, "smoke")] },
    }.ToFrozenDictionary();

    [Template("ShatterEffectRed"), Template("ShatterEffectGreen"), Template("ShatterEffectBlue"), Template("ShatterEffectPink")]
    [Template("ShatterEffectYellow"), Template("ShatterEffectOrange"), Template("ShatterEffectOrb"), Template("bubbleDestroyEffectPrefab")]
    [Template("MysteryBox_break"), Template("sewageTankDestroyEffectPrefab"), Template("dustPrefab")]
    [Template("game/level/effect/IceShell1Break"), Template("game/level/effect/IceShell2Break")]
    static void Furnish(SceneObject made, string key) => Looks[key].Furnish(made);

    static EffectLook Jewel(jewelColor color) => Splinters(JewelTones.Light(color), JewelTones.Base(color));

    static EffectLook Splinters(string light, string tone) => Splinters(Color.Hex(light), Color.Hex(tone));

    static EffectLook Splinters(Color light, Color tone) => new()
    {
        Clip = "ShatterEffect_common",
        Life = Life,
        Parts =
        [
            new EffectPicture("glow") { Color = light },
            new EffectPicture("ring") { Color = light },
            new EffectSparks("dark splinters", Sparks.Splinters with { StartColor = tone }, "shard"),
            new EffectSparks("light splinters", Sparks.Splinters with { StartColor = light }, "shard"),
            new EffectSparks("glitter", Sparks.Glitter with { StartColor = light }, "spark"),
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
