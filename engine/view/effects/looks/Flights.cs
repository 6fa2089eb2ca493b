using System.Collections.Frozen;

namespace VoZurovaRevevo.Triple;

/// <summary>Coins that fly, and lightning.</summary>
static class Flights
{
    /// <summary>Flights pass over all other effects.</summary>
    const int AboveBlasts = 40;

    /// <summary>Coins fly out of windows.</summary>
    const int AboveWindows = 300;

    static readonly FrozenDictionary<string, EffectLook> Looks = new Dictionary<string, EffectLook>
    {
        ["flyCoinEffect"] = new()
        {
            Stays = true,
            Layer = Layers.UILayer,
            Order = AboveWindows,
            Parts =
            [
                new EffectSparks("trail", Sparks.Trail with { StartColor = Color.Hex("#FFE9A8") }, "spark"),
                new EffectPicture("coin") { Height = 0.85f, Blend = Blend.Normal },
            ],
        },
        ["thunderbolt"] = Lightning("Thunderbolt"),
    }.ToFrozenDictionary();

    [Template("flyCoinEffect"), Template("thunderbolt")]
    static void Furnish(SceneObject made, string key) => Looks[key].Furnish(made);

    static EffectLook Lightning(string clip) => new()
    {
        Clip = clip,
        Order = AboveBlasts,
        Parts =
        [
            new EffectPicture("glow", 2.6f) { Color = Color.Hex("#B9D8FF") },
            new EffectPicture("bolt", 1.6f) { Color = Color.Hex("#D6E6FF") },
            new EffectSparks("sparks", Sparks.Embers with { StartColor = Color.Hex("#CFE2FF"), EndColor = Color.Hex("#8E7BFF") }, "spark"),
        ],
    };

    [Clips]
    static string Clips() => """
        Thunderbolt
          scale bolt: 0 1.3 0.1, 0.05 1 1.05, 0.1 -1 1, 0.16 1.1 1, 0.28 0.3 1, 0.45 0.3 1
          alpha bolt: 0 1, 0.06 1, 0.08 0.5, 0.11 1, 0.28 0, 0.45 0
          scale glow: 0 0.4, 0.06 1.1, 0.3 0.7, 0.45 0.7
          alpha glow: 0 0.8, 0.06 1, 0.3 0, 0.45 0
        """;
}
