namespace VoZurovaRevevo.Triple;

/// <content>The twelve stages. The head lies on the top row, whose four patches come off and leave bare skin.</content>
public partial class EleSnake
{
    const string Top = "top", Head = "head", Tail = "tail";
    const float UnitsOfCell = 128, HeadRises = 0.22f;

    /// <summary>Only the tip of the rattle shows the snake's colour, for no hit needs a colour.</summary>
    static readonly string[] Tones = ["green", "pink", "blue"];

    /// <summary>In the units of the drawing, in the order in which they break.</summary>
    static readonly Vector2[] Patches = [new(37, 70), new(220, 62), new(94, 85), new(162, 83)];

    static readonly Vector2 TailPivot = new(46, 44), HeadPivot = new(128, 80), Middle = new(128, 64);

    [Template("game/level/element/snake")]
    static void Furnish(SceneObject made)
    {
        SnakeLook.AddGroup(made);
        made.Add<Area>();
        var pieces = Enumerable.Range(0, Pieces).ToList();
        SceneObject[] stages = [.. pieces.Select(piece => AddStage(made, piece))];
        SceneObject[] starts = [.. pieces.Select(piece => new SceneObject("start", made) { LocalPosition = RowPlace(RowOf(piece)) + Point(Patches[piece % PiecesOfRow]) })];
        made.Add<EleSnake>(snake =>
        {
            snake.Bits = stages;
            snake.collectGoList = starts;
        });
    }

    static SceneObject AddStage(SceneObject made, int piece)
    {
        var stage = new SceneObject("stage", made) { Active = false };
        for (var below = 0; below < RowOf(piece); below++)
            SnakeLook.AddPart(stage, "coil", "snake_coil_under", below).Object.LocalPosition = RowPlace(below);

        var top = new SceneObject(Top, stage) { LocalPosition = RowPlace(RowOf(piece)) };
        Add(Tail, TailPivot);
        Add("skin", Middle);
        for (var patch = PiecesOfRow - 1; patch >= piece % PiecesOfRow; patch--)
            Add($"part_{patch + 1}", Patches[patch]);
        Add(Head, HeadPivot);
        stage.Add<ClipPlayer>();
        stage.Add<FlySelfCollect>();
        return stage;

        void Add(string part, Vector2 pivot) =>
            SnakeLook.AddPart(top, part, PictureOf(part, piece / PiecesOfRow), Rows + top.Children.Count).Object.LocalPosition = Point(pivot);
    }

    static string PictureOf(string part, int color) => part == Tail ? $"snake_coil_tail_{Tones[color]}" : $"snake_coil_{part}";

    static void Paint(SceneObject top, int color)
    {
        foreach (var part in top.Children)
            part.Get<SpriteView>()!.Sprite = PictureNames.Find(PictureOf(part.Name, color));
    }

    static Vector3 RowPlace(int row) => new((Width - 1) / 2f, row, 0);

    static Vector3 Point(Vector2 units) => new Vector3(units.X - Middle.X, Middle.Y - units.Y, 0) / UnitsOfCell;

    void ShowStage()
    {
        for (var piece = 0; piece < Bits.Length; piece++)
            Bits[piece].Active = piece == HitPoints;
        if (HitPoints >= Bits.Length)
            return;
        Bits[HitPoints].Get<ClipPlayer>()?.Play($"SnakeBits{HitPoints + 1}", from: _breaking ? 0 : World.Sparkle.Value);
        if (_breaking && HitPoints % PiecesOfRow == 0 && Bits[HitPoints].Child($"{Top}/{Head}") is { } head)
        {
            head.LocalScale = new Vector2(0.3f);
            head.ScaleTo(1, HeadRises).Ease(Ease.OutBack);
        }
    }

    /// <summary>Answers how long it takes.</summary>
    float ShowBreak(int piece)
    {
        Rubble.Show("tealScales", collectGoList[piece].Position);
        if ((piece + 1) % PiecesOfRow == 0)
            Rubble.Show("snakeSkinBreak", Position + RowPlace(RowOf(piece)));
        if (Bits[piece].Get<ClipPlayer>() is not { } player)
            return 0;
        player.Play($"SnakeBreak{piece + 1}");
        return player.Length(player.Clip);
    }

    [Clips]
    static string Clips() => string.Join('\n', Enumerable.Range(0, Pieces).Select(piece => $"""
        SnakeBits{piece + 1} loops
          turn top/head:   0 0, 1 3.5, 3 -3.5, 4 0
          offset top/head: 0 0 0, 1 -0.015 0.015, 2 0 0, 3 0.015 0.015, 4 0 0
          turn top/tail:   0 0, 2.4 0, 2.47 9, 2.54 -7, 2.61 9, 2.68 -7, 2.75 5, 2.85 0, 4 0

        SnakeBreak{piece + 1}
          scale top/part_{piece % PiecesOfRow + 1}: 0 1, 0.07 1.25, 0.2 0.3
          alpha top/part_{piece % PiecesOfRow + 1}: 0 1, 0.08 1, 0.2 0
          turn top/tail: 0 0, 0.05 14, 0.1 -12, 0.15 12, 0.2 -9, 0.28 5, 0.36 0
        {((piece + 1) % PiecesOfRow == 0 ? RowCollapses : Flinch(side: piece % Width == 0 ? -1 : 1))}
        """));

    static string Flinch(int side) => $"""
          scale top:       0 1, 0.06 1.03 0.9, 0.18 0.99 1.04, 0.36 1
          turn top/head:   0 0, 0.08 {side * 18}, 0.2 {side * -8}, 0.36 0
          offset top/head: 0 0 0, 0.1 0 0.12, 0.24 0 -0.02, 0.36 0 0
        """;

    const string RowCollapses = """
          scale top:      0 1, 0.1 1.05 1.1, 0.26 0.95 0.5, 0.4 0.5 0
          offset top:     0 0 0, 0.1 0 0.06, 0.26 0 -0.22, 0.4 0 -0.5
          scale top/head: 0 1, 0.1 1.2, 0.4 1
        """;
}
