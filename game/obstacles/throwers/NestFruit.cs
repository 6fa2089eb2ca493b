namespace VoZurovaRevevo.Triple;

/// <summary>The chick in an egg on the board: from time to time it rocks the egg, or makes it hop.</summary>
public sealed class NestFruit : Component, IHearClips
{
    static readonly StateTable States = new()
    {
        { "EggRests", "EggRocks", "end idle_ran=0" }, { "EggRests", "EggHops" }, { "EggRocks", "EggRests" }, { "EggHops", "EggRests" },
    };

    public void IsFruit_AniIlde_Random() => Object.GetAbove<Qv_Jewel>()?.IsFruit_AniIlde_Random();

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == nameof(IsFruit_AniIlde_Random))
            IsFruit_AniIlde_Random();
    }

    [Template("game/level/element/fruit")]
    static void Furnish(SceneObject made)
    {
        var egg = Qv_Jewel.FurnishBody<Qv_Jewel>(made);
        var picture = egg.JewelPic!.Object;
        egg.IsFruit = true;
        egg.animator = picture.Playing(States);
        picture.Add<NestFruit>();
        picture.Add<ThrowerMotion>();
        EggSign.On(egg);
    }

    [Clips]
    static string Clips() => """
        EggRests
          turn:   0 0
          offset: 0 0 0
          call:   3 IsFruit_AniIlde_Random

        EggRocks
          turn:   0 0, 0.16 7, 0.38 -6, 0.58 3, 0.8 0
          offset: 0 0 0, 0.16 -0.03 0, 0.38 0.025 0, 0.58 -0.012 0, 0.8 0 0

        EggHops
          offset: 0 0 0, 0.12 0 0.07, 0.24 0 0, 0.34 0 0.035, 0.44 0 0
          turn:   0 0, 0.12 -3, 0.34 2, 0.44 0
        """;
}
