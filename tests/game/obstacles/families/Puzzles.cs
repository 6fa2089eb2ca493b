namespace Zintaro.Tests;

sealed class Puzzles : Family
{
    // Takes: red match, orange match, line, bomb, missile, hammer, strike.
    // With the seed of the table three pieces lack one turn; the line passes over two of them, the bomb over all.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("puzzle", Picture(400, 2, 2), Picture(440, 2, 2), Picture(410, 2, 3), Picture(420, 3, 2), Picture(430, 3, 3))
        {
            Target = (TargetType.Puzzle, 4),
            Takes = "1+1 1+1 1+2 1+3 1+1 0 1+1",
            Left = (level, c, r) => level.GetMiddleBlockAtLocation(c, r) is ElePuzzle piece ? -piece.degree / 90 : 0,
            Worn = [2],
        },
    ];

    /// <summary>The pieces of a picture, from the top left one.</summary>
    public static string Picture(int firstId, int columns, int rows) =>
        string.Join(" | ", Enumerable.Range(0, columns * rows).Select(i => $"{firstId + i} v1=# at={i % columns},{-(i / columns)}"));

    public override int? Stock(TargetType target) => target switch
    {
        TargetType.Puzzle => Living<ElePuzzle>().Count(piece => piece.degree != 0),
        TargetType.Crate => Living<ElePuzzle>().Count(piece => piece.Replacement == "Crate" && IsOnBoard(piece)),
        _ => null,
    };

    public override IEnumerable<string> Faults(Level level) =>
        from piece in Living<ElePuzzle>()
        where piece.IsRotating || piece.degree % 90 != 0
        select $"{piece} is still turning";

    static bool IsOnBoard(ElePuzzle piece) => GameManager.current!.level.GetMiddleBlockAtLocation(piece.column, piece.row) == piece;
}
