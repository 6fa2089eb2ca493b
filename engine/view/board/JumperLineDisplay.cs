using System.Collections.Immutable;

namespace VoZurovaRevevo.Triple;

/// <summary>Draws the paths along which jumpers advance, one piece for each cell.</summary>
public sealed class JumperLineDisplay
{
    /// <summary>Holds all pieces.</summary>
    public const string Root = "JumplineRoot";

    const string Folder = "game/level/prefab/";

    /// <summary>The name of a piece and its turn, by the shape of the path in the cell.</summary>
    static readonly ImmutableArray<(string Name, int Turn)> Shapes =
    [
        ("StartOrEnd", 0), ("StartOrEnd", -90), ("StartOrEnd", 180), ("StartOrEnd", 90),
        ("Straight", 0), ("Straight", 90),
        ("Corner", 0), ("Corner", 90), ("Corner", -90), ("Corner", 180),
    ];

    readonly Dictionary<int, List<SceneObject>> jumplineGoDict = [];
    SceneObject? rootGo;

    public enum displayType
    {
        startOrEnd_left, startOrEnd_top, startOrEnd_right, startOrEnd_bottom, straightLine_horizontal, straightLine_vertical,
        corner_left2Top, corner_left2Bottom, corner_right2Top, corner_right2Bottm,
    }

    /// <summary>Where a neighbour lies.</summary>
    public enum girdDir { none, top, bottom, left, right }

    /// <summary>The piece of one cell.</summary>
    public readonly record struct displayInfo(displayType t, int pos);

    /// <summary>Draws all paths anew; they are the cells of each, by its number.</summary>
    public void Display(IReadOnlyDictionary<int, List<int>> jumpline)
    {
        Clear();
        for (var index = 1; index <= GameDefine.JUMPLINE_COUNT; index++)
            if (jumpline.TryGetValue(index, out var cells) && cells.Count > 0)
                DisplayOneLine(index, cells);
    }

    /// <summary>Draws one path anew.</summary>
    public void DisplayOneLine(int index, List<int> jumpline)
    {
        Clear(index);
        var colors = Configure.instance.lineColor;
        jumplineGoDict[index] = Display(GetDisplayInfo(jumpline), colors[(index - 1) % colors.Length], index == GameDefine.DOG_INDEX);
    }

    public void Clear()
    {
        foreach (var pieces in jumplineGoDict.Values)
            pieces.ForEach(static piece => piece.Destroy());
        jumplineGoDict.Clear();
    }

    public void Clear(int index)
    {
        if (jumplineGoDict.Remove(index, out var pieces))
            pieces.ForEach(static piece => piece.Destroy());
    }

    public void ShowHide(bool show)
    {
        foreach (var pieces in jumplineGoDict.Values)
            pieces.ForEach(piece => piece.Active = show);
    }

    /// <summary>The pieces of a path, from its first cell to its last.</summary>
    public static List<displayInfo> GetDisplayInfo(List<int> jumpline)
    {
        var pieces = new List<displayInfo>(jumpline.Count);
        for (var i = 0; i < jumpline.Count; i++)
        {
            var before = i > 0 ? GetDir(jumpline[i], jumpline[i - 1]) : girdDir.none;
            var after = i + 1 < jumpline.Count ? GetDir(jumpline[i], jumpline[i + 1]) : girdDir.none;
            var shape = jumpline.Count == 1 ? displayType.startOrEnd_top : dirToDisplayInfo(before, after);
            pieces.Add(new displayInfo(shape, jumpline[i]));
        }

        return pieces;
    }

    /// <summary>Where cell B lies beside A; whatever is neither above, below nor right of it counts as left.</summary>
    public static girdDir GetDir(int posA, int posB)
    {
        var (a, b) = (Utils.Int2Coordinate(posA), Utils.Int2Coordinate(posB));
        return (b.col - a.col, b.row - a.row) switch
        {
            (0, 1) => girdDir.top,
            (0, -1) => girdDir.bottom,
            (1, 0) => girdDir.right,
            _ => girdDir.left,
        };
    }

    /// <summary>The piece that joins two sides of a cell, in either order; with one side only it is an end.</summary>
    public static displayType dirToDisplayInfo(girdDir dirA, girdDir dirB)
    {
        if (dirA > dirB)
            (dirA, dirB) = (dirB, dirA);
        return (dirA, dirB) switch
        {
            (girdDir.none, girdDir.top) => displayType.startOrEnd_top,
            (girdDir.none, girdDir.right) => displayType.startOrEnd_right,
            (girdDir.none, girdDir.bottom) => displayType.startOrEnd_bottom,
            (girdDir.left, girdDir.right) => displayType.straightLine_horizontal,
            (girdDir.top, girdDir.bottom) => displayType.straightLine_vertical,
            (girdDir.top, girdDir.left) => displayType.corner_left2Top,
            (girdDir.bottom, girdDir.left) => displayType.corner_left2Bottom,
            (girdDir.top, girdDir.right) => displayType.corner_right2Top,
            (girdDir.bottom, girdDir.right) => displayType.corner_right2Bottm,
            _ => displayType.startOrEnd_left,
        };
    }

    /// <summary>Lays the pieces. The squirrel's path keeps its own colours.</summary>
    List<SceneObject> Display(List<displayInfo> pieces, Color color, bool isDog)
    {
        rootGo = rootGo.Alive() ?? new SceneObject(Root);
        var laid = new List<SceneObject>(pieces.Count);
        foreach (var piece in pieces)
        {
            var (name, turn) = Shapes[(int)piece.t];
            var (column, row) = Utils.Int2Coordinate(piece.pos);
            // The names are the wrong way round: the squirrel's path has the pieces named "JumpLine", all others those named "DogLine".
            var template = AssetLoader.LoadTemplate($"{Folder}{(isDog ? "Jump" : "Dog")}Line{name}");
            if (SceneObject.From(template, rootGo, new Vector3(column, row, 0)) is not { } made)
                continue;
            made.LocalRotation = turn;
            if (!isDog && made.Get<SpriteView>() is { } picture)
                picture.Color = color;
            laid.Add(made);
        }

        return laid;
    }

    [Template(Folder + "JumpLineStartOrEnd")]
    static void FurnishDogsEnd(SceneObject made) => Show(made, "jump_line_end");

    [Template(Folder + "JumpLineStraight")]
    static void FurnishDogsWay(SceneObject made) => Show(made, "jump_line_straight");

    [Template(Folder + "JumpLineCorner")]
    static void FurnishDogsCorner(SceneObject made) => Show(made, "jump_line_corner");

    [Template(Folder + "DogLineStartOrEnd")]
    static void FurnishEnd(SceneObject made) => Show(made, "trail_end");

    [Template(Folder + "DogLineStraight")]
    static void FurnishWay(SceneObject made) => Show(made, "trail_straight");

    [Template(Folder + "DogLineCorner")]
    static void FurnishCorner(SceneObject made) => Show(made, "trail_corner");

    static void Show(SceneObject made, string picture) => made.Showing(picture, Layers.GameBoard, 2);
}
