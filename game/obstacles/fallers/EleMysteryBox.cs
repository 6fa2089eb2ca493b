namespace VoZurovaRevevo.Triple;

/// <summary>A box that falls like a jewel, and leaves a special piece where it breaks.</summary>
public sealed class EleMysteryBox : Qv_Jewel
{
    static readonly StateTable States = new() { { "MysteryBoxRest", "MysteryBoxRest" }, { "any", "MysteryBoxOpens", "beHit lev=0" } };

    public override void DestoryCallBack(int column, int row) => EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_CREATE_POWERUP_JEWEL, column, row);

    [Template("game/level/element/mysteryBox")]
    static void Furnish(SceneObject made)
    {
        var box = FurnishBody<EleMysteryBox>(made);
        var picture = box.JewelPic!.Object;
        box.isMysterBox = true;
        box.animator = picture.Playing(States);
        picture.Add<ThrowerMotion>();
    }

    [Template("MysteryBoxLid")]
    static void FurnishLid(SceneObject made) => new EffectLook
    {
        Clip = "MysteryBoxLid",
        Parts = [new EffectPicture("mystery_box_lid") { Name = "lid", Blend = Blend.Normal }, new EffectSparks("glitter", Sparks.Glitter, "spark")],
    }.Furnish(made);

    [Clips]
    static string Clips() => """
        MysteryBoxRest
          turn:   0 0, 2.6 0, 2.7 -4, 2.82 4, 2.94 -2.5, 3.06 0, 3.7 0
          offset: 0 0 0, 2.6 0 0, 2.76 0 0.045, 2.94 0 0, 3.7 0 0

        MysteryBoxOpens
          turn:    0 0
          offset:  0 0 0
          picture: 0 mystery_box_open
          call:    0 Show MysteryBoxLid

        MysteryBoxLid
          offset lid: 0 0 0, 0.22 0.12 0.6, 0.55 0.4 0.7
          turn lid:   0 0, 0.55 -40
          scale lid:  0 1, 0.2 1.1, 0.55 0.8
          alpha lid:  0 1, 0.3 1, 0.55 0
        """;
}
