namespace VoZurovaRevevo.Triple;

/// <summary>The lily pad on the board. It falls like a jewel, and matches beside it take its flower, its bud and then the leaf.</summary>
static class LilyPad
{
    static readonly StateTable States = new()
    {
        { "LilyPadDrifts", "LilyPadDrifts" }, { "any", "LilyPadHit", "beHit" }, { "LilyPadHit", "LilyPadDrifts" },
    };

    [Template("game/level/element/lilyPad")]
    static void Furnish(SceneObject made)
    {
        var pad = Qv_Jewel.FurnishBody<Qv_Jewel>(made, nameof(TargetType.lilipad));
        var picture = pad.JewelPic!.Object;
        pad.IsLilipad = true;
        pad.animator = picture.Playing(States);
        picture.Add<ThrowerMotion>();
    }

    [Clips]
    static string Clips() => """
        LilyPadDrifts
          turn: 0 0, 1.1 4, 3.3 -4, 4.4 0

        LilyPadHit
          scale: 0 1, 0.07 0.82, 0.18 1.12, 0.29 0.97, 0.4 1
          turn:  0 0, 0.12 -18, 0.28 6, 0.4 0
          call:  0 Show LilyPadSheds
        """;
}
