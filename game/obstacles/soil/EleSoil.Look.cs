namespace VoZurovaRevevo.Triple;

/// <content>Earth that fills the cell, and on it rocks that tell the lives. <see cref="BorderDisplay"/> lays the kerb around a field.</content>
public sealed partial class EleSoil
{
    const string HitEffect = "soilBreakEff", EndEffect = "soilDestroyEff";
    const string HitSoundKey = "SoilHitSound", BreakSoundKey = "SoilDieSound";
    const string Glow = "SoilGlow";
    const int KindsOfLitter = 3;

    /// <summary>No other family lies between this and the kerb, so that all soil is drawn in one call.</summary>
    const int OrderOfEarth = ObstacleOrder.Standing + 25;

    const int OrderOfLitter = OrderOfEarth + 1, OrderOfCracks = OrderOfLitter + 1, OrderOfRocks = OrderOfCracks + 1, OrderOfGlints = OrderOfRocks + 1;

    static readonly Rubble Chips = new("bit_rock", "#FAEBC8", "#C49A68"), Clods = new("bit_rock", "#D29A62", "#8A5430");

    static readonly StateTable Glowing = new() { { Glow, Glow } };

    [Template("game/level/element/soil")]
    static void Furnish(SceneObject made)
    {
        ObstacleOrder.AddPicture(made, "earth", "soil_earth", OrderOfEarth);
        SceneObject[] litter = [.. Enumerable.Range(1, KindsOfLitter).Select(kind => ObstacleOrder.AddPicture(made, "litter", $"soil_litter_{kind}", OrderOfLitter).Object)];
        made.Add<SoilRockDisplay>(display => display.rockets = litter);

        var look = new CrateLook("soil_rocks_1", "soil_rocks_2", "soil_rocks_3") { Motion = "heavy", Order = OrderOfRocks };
        look.Furnish<EleSoil>(made).spark = AddSpark(made);
    }

    [Template(HitEffect), Template(EndEffect)]
    static void FurnishEffect(SceneObject made, string key) => (key == HitEffect ? Chips.Hit() : Clods.Break()).Furnish(made);

    static SceneObject AddSpark(SceneObject made)
    {
        var spark = new SceneObject("spark", made);
        ObstacleOrder.AddPicture(spark, "cracks", "soil_cracks", OrderOfCracks);
        ObstacleOrder.AddPicture(spark, "glints", "soil_glints", OrderOfGlints);
        spark.Playing(Glowing).Play(Glow, from: made.World.Sparkle.Value);
        return spark;
    }

    // No alpha, which the fade of the board and that of the end set.
    [Clips]
    static string Clips() => $"""
        {Glow}
          scale cracks: 0 1.04, 1.1 1.12, 2.2 1.04
          scale glints: 0 0.86, 1.1 0.96, 2.2 0.86
          turn glints:  0 -4, 1.1 4, 2.2 -4
        """;
}
