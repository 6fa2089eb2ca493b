namespace VoZurovaRevevo.Triple;

/// <summary>Shows where eggs leave the board.</summary>
public sealed class BananaArrowControl : Component
{
    internal const string Key = "game/level/effect/BananaArrow";

    /// <summary>The last cell that the egg passes.</summary>
    public int column { get; set; }

    /// <inheritdoc cref="column"/>
    public int row { get; set; }

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        new SceneObject("arrow", made).Add<SpriteView>(view => (view.Sprite, view.Layer, view.Order) = (PictureNames.Find("gravity_arrow"), Layers.GameBoard, 2));
        made.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = ("ExitArrow", true));
        made.Add<BananaArrowControl>();
    }

    [Clips]
    static string Clips() => """
        ExitArrow loops
          scale arrow: 0 0.5, 0.35 0.52 0.46, 0.7 0.5, 1.4 0.5
          place arrow: 0 0 0.14, 0.35 0 0.02, 0.7 0 0.14, 1.4 0 0.14
        """;
}
