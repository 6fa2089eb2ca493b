namespace VoZurovaRevevo.Triple;

/// <summary>Two special pieces that circle each other before they go off together. The rules wait for its end.</summary>
static class ComposeEffect
{
    public const string Key = "powerupJewelCompose";

    /// <summary>The clip for a partner on that side.</summary>
    public static string GetClip(int dx, int dy) => (dx, dy) switch
    {
        ( < 0, _) => "JewelForwardShake_circling1",
        ( > 0, _) => "JewelForwardShake_circling3",
        (_, < 0) => "JewelForwardShake_circling2",
        _ => "JewelForwardShake_circling4",
    };

    [Template(Key)]
    static void Furnish(SceneObject made) => new EffectLook { Clip = GetClip(0, 1) }.Furnish(made);

    // All four are equally long: the effect lives as long as its first.
    [Clips]
    static string Clips() => """
        JewelForwardShake_circling1
          scale: 0 1, 0.25 1.15, 0.5 1

        JewelForwardShake_circling2
          scale: 0 1, 0.25 1.15, 0.5 1

        JewelForwardShake_circling3
          scale: 0 1, 0.25 1.15, 0.5 1

        JewelForwardShake_circling4
          scale: 0 1, 0.25 1.15, 0.5 1
        """;
}
