using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Shows where eggs leave the board.</summary>
public sealed class BananaArrowControl : Component
{
    internal const string Key = "game/level/effect/BananaArrow";

    const string KeyInFrame = Key + "InFrame";

    /// <summary>The last cell that the egg passes.</summary>
    public int column { get; set; }

    /// <inheritdoc cref="column"/>
    public int row { get; set; }

    internal static string KeyFor(eleDir dir) => dir == eleDir.down ? Key : KeyInFrame;

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        new SceneObject("arrow", made).Add<SpriteView>(view => (view.Sprite, view.Layer, view.Order) = (PictureNames.Find("gravity_arrow"), Layers.GameBoard, 2));
        made.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = ("ExitArrow", true));
        made.Add<BananaArrowControl>();
    }

    /// <summary>Only below a board there is always room. Other arrows lie in its frame, like those where pieces come in.</summary>
    [Template(KeyInFrame)]
    static void FurnishInFrame(SceneObject made)
    {
        new SceneObject("arrow", made).Add<SpriteView>(view =>
            (view.Sprite, view.Color, view.Layer, view.Order) = (PictureNames.Find("entry_arrow"), Color.Hex("#6BFF5C"), Layers.Cage, EntryArrows.Order));
        made.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = ("ExitArrowInFrame", true));
        made.Add<BananaArrowControl>();
    }

    [Clips]
    static string Clips() => """
        ExitArrow loops
          scale arrow: 0 0.5, 0.35 0.52 0.46, 0.7 0.5, 1.4 0.5
          place arrow: 0 0 0.14, 0.35 0 0.02, 0.7 0 0.14, 1.4 0 0.14
        ExitArrowInFrame loops
          scale arrow: 0 1.2
          place arrow: 0 0 0.42, 0.35 0 0.36, 0.7 0 0.42, 1.4 0 0.42
        """;
}
