namespace Zintaro.Tests;

sealed class Snakes : Family
{
    // Takes: red match, orange match, line, bomb, missile, hammer, strike.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("snake", "301", "303", "304", "305", "306") { Target = (TargetType.Snake, 4), Takes = "1+1 1+1 1+1 1+1 1+1 1+1 1+1", Left = PiecesLeft, Worn = [1, 3, 6] },
        new("greedy snake", "2000 GSD=1 GSL=3", "2000 GSD=0 GSL=1", "2000 GSD=2 GSL=2", "2000 GSD=3 GSL=4")
        {
            Target = (TargetType.GluttonousSnake, 1), Takes = "1 1 1 1 1 1 1", Worn = [1],
        },
    ];

    public override int? Stock(TargetType target) => target switch
    {
        TargetType.Snake => Living<EleSnake>().Sum(snake => EleSnake.Pieces - snake.HitPoints),
        TargetType.GluttonousSnake => Living<EleGluttonousSnake>().Count(snake => snake.HitLives > 0),
        _ => null,
    };

    public override IEnumerable<string> Faults(Level level) =>
        from snake in Living<Block>()
        let due = snake switch
        {
            EleSnake => (EleSnake.Pieces - snake.HitPoints + 3) / 4 * 2,
            EleGluttonousSnake => snake.HitLives > 0 ? snake.HitLives + 1 : 0,
            _ => (int?)null,
        }
        where due is not null && CellsOf(snake, level) != due
        select $"the snake of {snake.column},{snake.row} holds {CellsOf(snake, level)} cells, and should hold {due}";

    public static int CellsOf(Block snake, Level level) =>
        Enumerable.Range(0, level.Columns).Sum(c => Enumerable.Range(0, level.Rows).Count(r => level.GetMiddleBlockAtLocation(c, r) == snake));

    static int PiecesLeft(Level level, int c, int r) => level.GetMiddleBlockAtLocation(c, r) is EleSnake snake ? EleSnake.Pieces - snake.HitPoints : 0;
}
