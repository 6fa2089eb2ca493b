namespace Zintaro.Tests;

sealed class Bosses : Family
{
    // Takes: red match, orange match, line, bomb, missile, hammer, strike. Red and blue jewels that break fly to it too, as the one below the hammer does.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("boss", "310", "312", "314", "316", "318")
        {
            Target = (TargetType.Boss, 1),
            Takes = "3 0 7 8 3 1 0",
            Aim = new(-1, 0),
            Left = (_, c, r) => Living<EleBoss>().Where(boss => boss.IsCoverPos(c, r)).Sum(boss => boss.curLife),
            Doing = _ => string.Concat(Living<EleBoss>().Select(boss => (boss.col, boss.row))),
        },
    ];

    public override int? Stock(TargetType target) => target == TargetType.Boss ? Living<EleBoss>().Count(boss => boss.curLife > 0) : null;

    public override IEnumerable<string> Faults(Level level)
    {
        var bosses = Living<EleBoss>().FindAll(boss => boss.curLife > 0);
        for (var c = 0; c < level.Columns; c++)
            for (var r = 0; r < level.Rows; r++)
                if (level.levData.beCover[c, r] != bosses.Exists(boss => boss.IsCoverPos(c, r)))
                    yield return level.levData.beCover[c, r] ? $"{c},{r} is covered, and no boss stands over it" : $"{c},{r} is open below a boss";
    }
}
