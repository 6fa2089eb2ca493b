using System.Collections.Frozen;
using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>What flies over the board, and the marks where it will land.</summary>
static class Flights
{
    /// <summary>Pictures that point up and to the right are turned so that they point to the right.</summary>
    const float PointsUp = -45;

    /// <summary>Flights pass over all other effects.</summary>
    const int AboveBlasts = 40;

    /// <summary>Coins fly out of windows.</summary>
    const int AboveWindows = 300;

    static readonly FrozenDictionary<string, EffectLook> Looks = new Dictionary<string, EffectLook>
    {
        ["missileEffectPrefab"] = Flying("special_missile_{0}", PointsUp),
        ["flyTNTEffectPrefab"] = Flying("special_flytnt_{0}", -90),
        ["dartsFlyEffectPrefab"] = new()
        {
            Clip = "Launch",
            Stays = true,
            Order = AboveBlasts,
            Parts =
            [
                new EffectSparks("trail", Sparks.Trail, "spark", "glow") { TakesColor = true },
                new EffectPicture("streak", 0.6f) { TakesColor = true },
                new EffectPicture("special_darts_{0}", 0.85f) { Name = "body", Blend = Blend.Normal, Turn = PointsUp },
            ],
        },
        ["rocketAnim"] = new() { Clip = "Aim", Parts = [new EffectPicture("aim") { Blend = Blend.Normal }] },
        ["dartsSelectedPrefab"] = new() { Clip = "Aim", Parts = [new EffectPicture("aim") { Blend = Blend.Normal }] },
        ["flyCoinEffect"] = new()
        {
            Stays = true,
            Layer = Layers.UILayer,
            Order = AboveWindows,
            Parts = [new EffectSparks("trail", Sparks.Trail with { StartColor = Color.Hex("#FFE9A8") }, "spark"), new EffectPicture("coin", 0.6f) { Blend = Blend.Normal }],
        },
        ["thunderbolt"] = Lightning("Thunderbolt"),
    }.ToFrozenDictionary();

    [Template("missileEffectPrefab"), Template("flyTNTEffectPrefab"), Template("dartsFlyEffectPrefab")]
    static void FurnishFlight(SceneObject made, string key)
    {
        Looks[key].Furnish(made);
        made.Add<MissileEffectMove>();
    }

    [Template("rocketAnim"), Template("dartsSelectedPrefab")]
    [Template("flyCoinEffect"), Template("thunderbolt")]
    static void Furnish(SceneObject made, string key) => Looks[key].Furnish(made);

    static EffectLook Flying(string picture, float turn) => new()
    {
        Clip = "Launch",
        Stays = true,
        Order = AboveBlasts,
        Parts =
        [
            new EffectSparks("smoke", Sparks.Smoke with { Burst = 0, PerUnit = 3, Duration = float.PositiveInfinity, AtMost = 40, Speed = (0, 0.4f), Size = (0.22f, 0.4f) }, "smoke") { Place = new(-0.45f, 0) },
            new EffectSparks("fire", Sparks.Fire, "ember") { Place = new(-0.42f, 0) },
            new EffectPicture(picture) { Name = "body", Blend = Blend.Normal, Turn = turn },
        ],
    };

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
        Launch
          scale body: 0 1, 0.08 0.8 1.15, 0.2 1.35, 0.5 1.2

        Aim
          scale aim: 0 1.8, 0.16 0.9, 0.24 1, 0.5 1.06, 0.75 1, 0.9 1.3
          turn aim:  0 -60, 0.24 0, 0.9 45
          alpha aim: 0 0, 0.12 1, 0.78 1, 0.9 0

        Thunderbolt
          scale bolt: 0 1.3 0.1, 0.05 1 1.05, 0.1 -1 1, 0.16 1.1 1, 0.28 0.3 1, 0.45 0.3 1
          alpha bolt: 0 1, 0.06 1, 0.08 0.5, 0.11 1, 0.28 0, 0.45 0
          scale glow: 0 0.4, 0.06 1.1, 0.3 0.7, 0.45 0.7
          alpha glow: 0 0.8, 0.06 1, 0.3 0, 0.45 0
        """;
}
