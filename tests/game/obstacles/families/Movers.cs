namespace Zintaro.Tests;

sealed class Movers : Family
{
    // Takes: red match, orange match, line, bomb, missile, hammer, strike; from a snail, the steps that it has yet to earn.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("snail", "230 v1=# line=#>>> | 231 at=3,0", "230 v1=# line=#^^< | 231 at=-1,2", "230 v1=# line=#vv | 231 at=0,-2", "230 v1=# line=#<<v | 231 at=-2,-1")
        {
            Target = (TargetType.Jumper, 1),
            Takes = "1 1 1 1 1 1 1",
            Left = (level, c, r) => (level.GetMiddleBlockAtLocation(c, r) as EleJumper)?.GetTheNumberOfStepsLeft() ?? 0,
            Doing = _ => Places<EleJumper>(),
        },
        new("squirrel",
            "232 line=5>>> | 233 at=3,0 | 80 at=0,1? | 81 at=1,1? | 82 at=2,1? | 83 at=3,1? | 84 at=1,0?",
            "232 line=5^^ | 233 at=0,2 | 80 at=1,0? | 81 at=1,1? | 82 at=1,2? | 83 at=0,1?",
            "232 line=5v<< | 233 at=-2,-1 | 82 at=-1,0? | 83 at=-2,0? | 84 at=0,-1? | 80 at=-1,-1?")
        {
            Target = (TargetType.DogEnd, 1),
            Doing = _ => Places<EleDog>(),
        },
        // No hit removes a jar, so it shows whether the belt has run.
        new("belt",
            "1504 | 1504 at=1,0 | 1504 at=2,0 | 1504 at=3,0 | 240?",
            "1502 | 1502 at=0,1 | 1504 at=1,1 | 1504 at=2,1 | 141 at=0,1?",
            "1503 | 1502 at=0,1 | 1504 at=1,1 | 1501 at=1,0")
        {
            Doing = level => string.Join(' ', Living<EleTrophy>().Select(jar => (jar.column, jar.row))),
        },
    ];

    public override int? Stock(TargetType target) => target switch
    {
        TargetType.Jumper => Living<EleJumper>().Count,
        TargetType.DogEnd => Living<EleDog>().Count(squirrel => !squirrel.complete),
        _ => null,
    };

    public override IEnumerable<string> Faults(Level level)
    {
        if (QvMapData.Instance.jumperLock.Count > 0 || GameWatcher.flyMoveEleEnd != 0)
            yield return "a step has left its lock or its count behind";
        foreach (var mover in Living<MoveEle>())
        {
            var (c, r) = (mover.column, mover.row);
            // One that the board has left behind earns steps and takes none.
            if (mover.busing || (mover.GetMoveCount() > 0 && !mover.complete && level.IsRowInView(r)))
                yield return $"{mover} has a step pending";
            if (mover.line[mover.curIndex] != Utils.Coordinate2Int(c, r) || !mover.lastLine.SequenceEqual(mover.line.Skip(mover.curIndex)))
                yield return $"{mover} in {c},{r} is off its line";
            if (level.GetMiddleBlockAtLocation(c, r) != mover || !IsDrawnInItsCell(mover))
                yield return $"{mover} takes itself to be in {c},{r}, and is drawn at {mover.Position}";
        }

        foreach (var block in Living<Block>().Where(block => level.levData.GetConveyorInfo(block.column, block.row) is not null && !IsDrawnInItsCell(block)))
            if (level.GetBlockAtLocation(block.column, block.row) == block && block.itemConfig!.GetNeedsGirds().Length == 1)
                yield return $"{block} on the belt in {block.column},{block.row} is drawn at {block.Position}";
    }

    static bool IsDrawnInItsCell(Block block) => Vector2.Distance(new(block.Position.X, block.Position.Y), new(block.column, block.row)) < 0.05f;

    static string Places<T>() where T : MoveEle => string.Join(' ', Living<T>().Select(mover => mover.curIndex));
}
