using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>The light behind a piece that a hint shows. It has no colour of its own, so that it goes with any jewel.</summary>
public sealed class Qv_JewelMagicTipsControl : Component
{
    public const string Key = "JewelTips";

    /// <summary>Special pieces are larger than plain ones.</summary>
    const float OfSpecial = 1.15f;

    public SceneObject Icon { get; set; } = null!;

    /// <summary>Fits the light to a piece.</summary>
    public void SetJewelTipsBg(string tipsName, powerUpType PowerUp, bool Horizontal) =>
        Icon.LocalScale = new(PowerUp == powerUpType.NONE ? 1 : OfSpecial);

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        made.Active = false;
        var icon = new SceneObject("Icon", made);
        new EffectLook
        {
            Layer = Layers.Cage, Order = 5,
            Parts = [new EffectPicture("glow", 1.9f) { Color = Color.Hex("#EDE6FF") }, new EffectPicture("spark", 1.1f) { Place = new(0.3f, 0.32f) }],
        }.FurnishParts(icon);
        made.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = ("JewelTipsAll", true));
        made.Add<EffectManager>(end => end.AutoDestroy = false);
        made.Add<Qv_JewelMagicTipsControl>(tips => tips.Icon = icon);
    }

    [Clips]
    static string Clips() => """
        JewelTipsAll
          alpha Icon/glow:  0 0, 0.25 0.75, 0.55 0.3, 0.85 0.75, 1.3 0.3, 1.8 0.6, 2.2 0
          scale Icon/glow:  0 0.7, 0.25 1.05, 0.55 0.9, 0.85 1.05, 1.3 0.95, 2.2 1
          scale Icon/spark: 0 0, 0.3 0, 0.45 1, 0.62 0, 0.95 0, 1.1 1, 1.27 0, 2.2 0
          turn Icon/spark:  0 0, 2.2 120
        """;
}
