using System.Globalization;
using System.Text;

namespace VoZurovaRevevo.Triple;

/// <summary>The greatest move: two windmills circle, become one that draws in the light, and burst in a wave over the whole board.</summary>
static class TwoWindmills
{
    public const string WindUp = "orbOrbShakePrefab", Burst = "orbOrbBurst";

    /// <summary>When the two have become one.</summary>
    const float Meeting = 1.15f;

    /// <summary>As long as the tunable JewelForwardOrbShakeTime, the trembling of the screen and the rise of the sound.</summary>
    const float End = 2;

    /// <summary>The wind-up stays a little longer, so that no frame lies between it and the burst.</summary>
    const float Overlap = 0.04f;

    const string Picture = "special_windmill";

    /// <summary>Packed 2.5 times as large, so that it stays sharp.</summary>
    const string LargePicture = "large_windmill";

    /// <summary>Above the shards of all that the wave breaks.</summary>
    const int Order = 50;

    static readonly Color Night = Color.Hex("#0B0B30"), Pearl = Color.Hex("#EDE6FF"), Gold = Color.Hex("#FFE9A8");

    static readonly ParticleStyle Stars = Sparks.Embers with
    {
        Burst = 36,
        AtMost = 36,
        Life = (0.5f, 0.95f),
        Speed = (7, 24),
        Drag = 3.5f,
        Size = (0.7f, 1.7f),
        Turn = (0, 90),
        EndColor = Gold,
    };

    /// <summary>The clip for a partner on that side.</summary>
    public static string GetClip(int dx, int dy) => ComposeEffect.GetLongClip("Orb", dx, dy);

    [Template(WindUp)]
    static void FurnishWindUp(SceneObject made) => new EffectLook
    {
        Clip = GetClip(1, 0),
        Order = Order,
        Parts =
        [
            new EffectPicture("glow", 26) { Name = "dusk", Color = Night, Blend = Blend.Normal },
            new EffectPicture("glow", 5) { Color = Gold },
            new EffectPicture("blast_flash", 1.4f) { Name = "rays" },
            new EffectPicture("ring", 3) { Color = Pearl },
            new EffectPicture(Picture) { Name = "second", Blend = Blend.Normal },
            new EffectPicture(Picture) { Name = "first", Blend = Blend.Normal },
            new EffectPicture(LargePicture) { Name = "both", Blend = Blend.Normal },
            new EffectPicture("glow", 3) { Name = "flash" },
        ],
    }.Furnish(made);

    [Template(Burst)]
    static void FurnishBurst(SceneObject made) => new EffectLook
    {
        Clip = "WindmillsBurst",
        Order = Order,
        Parts =
        [
            new EffectPicture("glow", 16) { Name = "light", Color = Gold },
            new EffectPicture("shock_wave") { Name = "echo" },
            new EffectPicture("shock_wave") { Name = "wave", Blend = Blend.Normal },
            new EffectPicture("blast_flash") { Name = "flash", Blend = Blend.Normal },
            new EffectPicture(LargePicture) { Name = "both", Blend = Blend.Normal },
            new EffectSparks("stars", Stars, "spark"),
        ],
    }.Furnish(made);

    // The bright edge of the wave is 1.8 cells from its middle, and keeps up with the hits: 12 cells a second.
    [Clips]
    static string BurstClip() => """
        WindmillsBurst
          alpha light: 0 0.5, 0.04 0.8, 0.25 0, 1 0
          scale flash: 0 0.6, 0.06 2, 0.3 2.5, 1 2.5
          turn flash:  steady 0 0, 1 -70
          alpha flash: 0 1, 0.14 1, 0.34 0, 1 0
          scale wave:  steady 0 0.55, 1 7.2
          alpha wave:  0 1, 0.45 0.95, 0.8 0, 1 0
          scale echo:  steady 0 0.1, 0.12 0.3, 1 4.8
          alpha echo:  0 0, 0.12 0, 0.2 0.55, 0.7 0, 1 0
          scale both:  0 0.6, 0.08 1.35, 0.28 1.9, 1 1.9
          turn both:   0 0, 0.28 -200, 1 -200
          alpha both:  0 1, 0.1 0.9, 0.26 0, 1 0
        """;

    [Clips]
    static string WindUpClips()
    {
        var text = new StringBuilder();
        foreach (var side in ComposeEffect.Sides)
        {
            text.Append(GetClip((int)side.X, (int)side.Y)).Append('\n');
            ComposeEffect.Circle(text, side, side, Meeting, turns: 2, swing: 1.1f, fromOneCell: true);
            foreach (var part in (ReadOnlySpan<string>)["dusk", "glow", "rays", "ring", "both", "flash"])
                text.Append(CultureInfo.InvariantCulture, $"  place {part}: 0 {side.X} {side.Y}\n");
            foreach (var part in (ReadOnlySpan<string>)["first", "second"])
                text.Append(CultureInfo.InvariantCulture, $"""
                      scale {part}: 0 1, 0.1 0.9, 0.4 1.4, {Meeting} 1.6
                      turn {part}:  0 0, 0.12 25, 0.6 -260, {Meeting} -900
                      alpha {part}: steady 0 1, {Meeting} 1, {Meeting + 0.04f} 0

                    """);
            text.Append(CultureInfo.InvariantCulture, $"""
                  alpha dusk:  0 0, 0.45 0.8, {End} 1
                  scale glow:  0 0.3, {Meeting} 0.8, 1.8 1.3, {End} 0.7
                  alpha glow:  0 0, {Meeting} 0.6, {End} 1
                  scale ring:  steady 0 3, 0.7 3, {Meeting} 0.5, {Meeting + 0.02f} 3.4, 1.6 0.7, 1.62 3.4, {End} 0.4
                  alpha ring:  steady 0 0, 0.7 0, 1.08 0.7, {Meeting} 0, {Meeting + 0.03f} 0, 1.54 0.8, 1.6 0, 1.63 0, 1.95 1, {End} 0
                  scale rays:  0 0.3, {Meeting} 0.3, 1.35 0.9, 1.8 1.1, {End} 0.45
                  turn rays:   steady 0 0, {End} 160
                  alpha rays:  0 0, {Meeting} 0, 1.35 0.6, {End} 0.9
                  scale both:  0 0.55, {Meeting} 0.55, 1.27 1, 1.4 0.88, 1.8 1.05, {End} 0.6
                  turn both:   steady 0 0, {Meeting} 0, 1.5 -280, {End} -900
                  alpha both:  steady 0 0, {Meeting - 0.02f} 0, {Meeting} 1
                  scale flash: 0 0.4, 1.05 0.4, {Meeting} 1.5, 1.35 0.8, {End} 1.2
                  alpha flash: 0 0, 1.03 0, {Meeting} 1, 1.33 0, 1.75 0, {End} 1, {End + Overlap} 1


                """);
        }

        return text.ToString();
    }
}
