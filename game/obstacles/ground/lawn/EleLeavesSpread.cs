namespace VoZurovaRevevo.Triple;

/// <summary>A piece of lawn.</summary>
public sealed class EleLeavesSpread : Component
{
    public const string Template = "lawn";

    const string Sprouts = "lawnSprouts";

    public int column { get; private set; }
    public int row { get; private set; }

    public void SetLocation(int column, int row) => (this.column, this.row) = (column, row);

    /// <summary>Shows that it is new.</summary>
    public void Grow()
    {
        Get<ClipPlayer>()?.Play("LawnGrows");
        Rubble.Show(Sprouts, Position);
    }

    [Template(Template)]
    static void Furnish(SceneObject made)
    {
        var body = ObstacleOrder.AddPicture(made, "body", "lawn", GroundLook.Turf).Object;
        GroundLook.AddOrnament(body, "lawn_daisy", new Vector2(-0.35f, 0.36f), "DaisyNods");
        made.Add<ClipPlayer>();
        made.Add<EleLeavesSpread>();
    }

    [Template(Sprouts)]
    static void FurnishSprouts(SceneObject made) => new Rubble("bit_leaf", "#A6E05A", "#4FAE4E") { Style = Rubble.Airy }.Hit().Furnish(made);

    [Clips]
    static string Clips() => """
        LawnGrows
          scale body:          0 0.2, 0.2 1.14, 0.32 0.96, 0.42 1
          scale body/ornament: 0 0, 0.3 0, 0.45 1.4, 0.58 1

        DaisyNods
          turn:   0 0, 0.4 28, 0.9 -18, 1.4 0
          offset: 0 0 0, 0.4 0.03 0.01, 0.9 -0.02 0, 1.4 0 0
        """;
}
