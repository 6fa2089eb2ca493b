namespace VoZurovaRevevo.Triple;

/// <summary>The tiles of the board, and the frame around them: templates and how they are laid.</summary>
static class BoardTiles
{
    public const string Even = "cellBackground1", Odd = "cellBackground2", SeeThrough = "cellBackground3", Filler = "cellBackground5";

    /// <summary>The length of a piece of the straight frame. Corners reach 3/8 of a cell to both sides; what they leave free between them is this.</summary>
    const float EdgeLength = 1 / 4f;

    /// <summary>The length of the piece that takes the place of a corner, where the frame runs straight on.</summary>
    const float RunLength = 3 / 4f;

    /// <summary>Above the tiles, below all that lies on them.</summary>
    const int FrameOrder = 1;

    public static readonly IReadOnlyList<string> Keys = [Even, Odd, SeeThrough, Filler];

    public static readonly OutlinePieces Frame = new()
    {
        Side = [new(Configure.TileEdge), new(Configure.TileEdge, 1), new(Configure.TileEdge, 2), new(Configure.TileEdge, 3)],
        Run = [Run(0), Run(1), Run(2), Run(3)],
        Outer = [new(Configure.TileCornerOut), new(Configure.TileCornerOut, 1), new(Configure.TileCornerOut, 2), new(Configure.TileCornerOut, 3)],
        Inner = [new(Configure.TileCornerIn), new(Configure.TileCornerIn, 1), new(Configure.TileCornerIn, 2), new(Configure.TileCornerIn, 3)],
        JoinsAtCorners = true,
    };

    static OutlinePiece Run(int turn) => new(Configure.TileEdge, turn, Height: RunLength / EdgeLength);

    [Template(Even)]
    static void FurnishEven(SceneObject made) => Tile(made, "cell_light");

    [Template(Odd)]
    static void FurnishOdd(SceneObject made) => Tile(made, "cell_dark");

    [Template(SeeThrough)]
    static void FurnishSeeThrough(SceneObject made) => Tile(made, "cell_glass");

    [Template(Filler)]
    static void FurnishFiller(SceneObject made) => Tile(made, "cell_filler");

    [Template(Configure.TileEdge)]
    static void FurnishEdge(SceneObject made) => Show(made, "board_edge", FrameOrder).Size = new Vector2(EdgeLength, EdgeLength);

    [Template(Configure.TileCornerOut)]
    static void FurnishOuterCorner(SceneObject made) => Show(made, "board_corner_outer", FrameOrder);

    [Template(Configure.TileCornerIn)]
    static void FurnishInnerCorner(SceneObject made) => Show(made, "board_corner_inner", FrameOrder);

    /// <summary>Hides pieces that have not yet entered the board; it lies on the cell that they come from.</summary>
    [Template("dropMask")]
    static void FurnishDropMask(SceneObject made) => made.Add<MaskArea>();

    static void Tile(SceneObject made, string picture)
    {
        Show(made, picture, 0);
        made.Add<CellBackgroundControl>();
    }

    static SpriteView Show(SceneObject made, string picture, int order) => made.Showing(picture, Layers.GameBoard, order);
}
