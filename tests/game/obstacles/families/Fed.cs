namespace Zintaro.Tests;

sealed class Fed : Family
{
    // Takes: red match, orange match, line, bomb, missile, hammer, strike. Gun and wall ask for orange: the header takes the red jewels first.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("rocket gun", "275 RG_T=5", "270 RG_D=2 RG_T=1", "271 RG_D=3", "272 RG_D=4 RG_T=2", "273 RG_D=2", "274 RG_D=4 RG_T=12")
        {
            Takes = "0 3 0 0 0 0 0",
            Left = static (level, c, r) => (level.GetMiddleBlockAtLocation(c, r) as EleRocketGun)?.GetLastNum() ?? 0,
        },
        new("ghost wall", "320 CI=15 CN=5 size=2x2", "320 CI=12 CN=3 size=1x1", "320 CI=11 CN=4 size=3x1", "320 CI=14 CN=2 size=1x2", "320 CI=140 CN=1 size=2x2")
        {
            Takes = "0 3 0 0 0 0 0",
            Left = static (_, c, r) => Living<EleGhostWall>().Where(wall => (wall.col, wall.row) == (c, r)).Sum(wall => wall.lastNum),
        },
        new("dog food", "259", "259 | 259 at=1,0", "259 | 259 at=0,1") { Target = (TargetType.DogFood, 2), Takes = "0+1 0+1 0+1 0+1 0+1 0+1 0+1" },
    ];

    public override IEnumerable<string> Faults(Level level)
    {
        foreach (var gun in Living<EleRocketGun>().Where(gun => gun.GetFull() && level.GetMiddleBlockAtLocation(gun.column, gun.row) == gun))
            yield return $"the gun of {gun.column},{gun.row} is full and has not fired";
        foreach (var bowl in Living<EleDogFood>().Where(bowl => level.GetMiddleBlockAtLocation(bowl.column, bowl.row) == bowl))
            if (bowl.targetGot || level.GetLevelTargetInfo(bowl.targetType)?.IsComplete() == true)
                yield return $"the bowl of {bowl.column},{bowl.row} has outlasted its target";

        var walls = Living<EleGhostWall>();
        foreach (var wall in walls.Where(wall => wall.lastNum != wall.needCollectNum))
            yield return $"something that was sent to the wall of {wall.col},{wall.row} has not arrived";
        var hidden = walls.Where(wall => wall.lastNum > 0).SelectMany(wall => wall.girdSize, (wall, cell) => (wall.col + cell.Dx, wall.row + cell.Dy)).ToHashSet();
        for (var c = 0; c < level.Columns; c++)
            for (var r = 0; r < level.Rows; r++)
                if (QvMapData.Instance.ghostWallCover[c, r] != hidden.Contains((c, r)))
                    yield return $"{c},{r} is {(hidden.Contains((c, r)) ? "open behind a wall" : "hidden without a wall")}";
    }
}
