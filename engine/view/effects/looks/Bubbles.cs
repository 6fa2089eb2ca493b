namespace VoZurovaRevevo.Triple;

/// <summary>What shows that a jewel in a bubble takes another colour.</summary>
static class Bubbles
{
    public const string Whirl = "RandomColorEffect";

    static readonly EffectLook Look = new()
    {
        Clip = "ColourWhirl",
        Parts =
        [
            new EffectPicture("glow", 1.5f),
            new EffectPicture("bubble_ring") { Name = "ring", Blend = Blend.Normal },
            new EffectSparks("glitter", Sparks.Glitter with { Burst = 4, AtMost = 4 }, "spark"),
        ],
    };

    [Template(Whirl)]
    static void Furnish(SceneObject made) => Look.Furnish(made);

    // The glow is brightest when the picture changes, and hides the cut.
    [Clips]
    static string Clips() => """
        ColourWhirl
          turn ring:  0 0, 0.55 -400
          scale ring: 0 1, 0.2 1.12, 0.55 1.3
          alpha ring: 0 1, 0.3 1, 0.55 0
          scale glow: 0 0.5, 0.2 1, 0.55 0.8
          alpha glow: 0 0, 0.2 0.7, 0.45 0, 0.55 0
        """;
}
