namespace VoZurovaRevevo.Triple;

/// <summary>A block that falls and can't be swapped. Matches beside it leave it whole.</summary>
public sealed class EleDropBlock : Qv_Jewel
{
    const string Breaking = "dropBlockBreak";

    static readonly StateTable States = new() { { "DropBlockRest", "DropBlockRest" } };

    public override void OnSetHitPoint(int value, bool beHit, BeHitInfo? info) => DebugWrap.Log($"OnSetHitPoint level = {value}, beHit = {beHit}");

    public override bool CanBeSwaped() => false;

    public override string GetTargetString() => nameof(TargetType.DropBlock);

    public override void AddShatterEffect(string shards = "", bool isEffectHit = false)
    {
        Rubble.Show(Breaking, Position);
        EventSystem.Instance.PlaySolo("DropBlockBreakSound");
    }

    [Template("game/level/element/dropBlock")]
    static void Furnish(SceneObject made)
    {
        var picture = FurnishBody<EleDropBlock>(made).JewelPic!.Object;
        picture.Playing(States);
        picture.Add<ThrowerMotion>();
    }

    [Template(Breaking)]
    static void FurnishBreak(SceneObject made) => new Rubble("bit_rock", "#DDE1FA", "#7F86C8").Break().Furnish(made);

    [Clips]
    static string Clips() => """
        DropBlockRest
          offset: 0 0 0, 3.4 0 0, 3.6 0 0.03, 3.7 0 -0.025, 3.85 0 0, 4.6 0 0
        """;
}
