namespace VoZurovaRevevo.Triple;

/// <summary>Shows where eggs leave the board.</summary>
public sealed class BananaArrowControl : Component
{
    internal const string Key = "game/level/effect/BananaArrow";

    /// <summary>The last cell that the egg passes.</summary>
    public int column { get; set; }

    /// <inheritdoc cref="column"/>
    public int row { get; set; }

    /// <summary>The arrow lies in the board's frame, like those where pieces come in: below a board there may be no room.</summary>
    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        new SceneObject("arrow", made).Showing("entry_arrow", Layers.Cage, EntryArrows.Order).Color = Color.Hex("#6BFF5C");
        made.Playing("ExitArrow");
        made.Add<BananaArrowControl>();
    }

    [Clips]
    static string Clips() => """
        ExitArrow loops
          scale arrow: 0 1.2
          place arrow: 0 0 0.42, 0.35 0 0.36, 0.7 0 0.42, 1.4 0 0.42
        """;
}
