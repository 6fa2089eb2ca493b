namespace VoZurovaRevevo.Triple;

/// <content>The pufferfish has four sizes. It hovers and fans its fins, and trembles while it holds its breath.</content>
public sealed partial class EleTrophyPufferfish
{
    public const string BubbleTemplate = "trophyPufferfishFly";

    static readonly StateTable States = new()
    {
        { "TrophyPufferfishIdle0", "TrophyPufferfishIdle0" },
        { "TrophyPufferfishHit0", "TrophyPufferfishIdle1" },
        { "TrophyPufferfishHit1", "TrophyPufferfishIdle2" },
        { "TrophyPufferfishEject", "TrophyPufferfishIdle0" },
    };

    [Template("game/level/element/pufferfish")]
    static void Furnish(SceneObject made)
    {
        var body = new ThrowerBody(made);
        body.Add("fins", "pufferfish_fins_0");
        body.Add("fish", "pufferfish_body_0");
        var player = made.Playing(States);
        made.Add<EleTrophyPufferfish>(fish => fish.TrophyAni = player);
        made.Add<ThrowerMotion>();
    }

    [Template(BubbleTemplate)]
    static void FurnishBubble(SceneObject made)
    {
        ThrowEffects.FurnishFlying(made, "bubble", ThrowEffects.BubbleTrail, castsShadow: false);
        made.Playing("BubbleFlies");
    }

    static string PicturesOf(int size) => $"""
          picture body/fins: 0 pufferfish_fins_{size}
          picture body/fish: 0 pufferfish_body_{size}
        """;

    [Clips]
    static string IdleClips() => string.Concat(Enumerable.Range(0, 3).Select(static size => $"""
        TrophyPufferfishIdle{size} loops
        {PicturesOf(size)}
          scale body:      0 1
          offset body:     0 0 0, 0.6 0 0.025, 1.8 0 -0.025, 2.4 0 0
          turn body:       0 0, 0.9 2, 1.9 -2, 2.4 0
          scale body/fins: 0 1, 0.3 0.92 1, 0.6 1, 0.9 0.92 1, 1.2 1, 1.5 0.92 1, 1.8 1, 2.1 0.92 1, 2.4 1

        """));

    [Clips]
    static string HitClips() => string.Concat(Enumerable.Range(0, 2).Select(static before => $"""
        TrophyPufferfishHit{before}
        {PicturesOf(before + 1)}
          scale body:  0 0.85, 0.09 1.24 1.16, 0.2 0.94 1, 0.3 1.04 1.01, 0.4 1
          offset body: 0 0 0, 0.1 0 0.05, 0.4 0 0
          turn body:   0 0, 0.1 -7, 0.22 5, 0.4 0
          call:        0 Show PufferfishGulps

        """)) + $"""
        TrophyPufferfishHit2
        {PicturesOf(3)}
          scale body:  0 0.88, 0.09 1.2, 0.2 1.04, 0.8 1.26
          offset body: 0 0 0
          turn body:   0 0, 0.2 0, 0.28 -3, 0.36 3, 0.44 -4, 0.51 5, 0.58 -6, 0.64 6, 0.7 -7, 0.75 7, 0.8 0
          call:        0 Show PufferfishGulps

        TrophyPufferfishEject
          picture body/fins: 0 pufferfish_fins_2, 0.08 pufferfish_fins_1, 0.16 pufferfish_fins_0
          picture body/fish: 0 pufferfish_body_2, 0.08 pufferfish_body_1, 0.16 pufferfish_body_0
          scale body:        0 1.3, 0.16 0.95 0.8, 0.3 1.04 1.1, 0.5 1
          offset body:       0 0 0, 0.14 0 -0.12, 0.32 0 0.04, 0.5 0 0
          turn body:         0 0, 0.12 12, 0.26 -9, 0.38 4, 0.5 0
          call:              0 Show PufferfishBlows

        BubbleFlies
          scale icon: 0 0.3, 0.14 0.9 1.1, 0.28 1.15 0.95, 0.42 0.98 1.14, 0.56 1.1 0.98, 0.7 1
        """;
}
