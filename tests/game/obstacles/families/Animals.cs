namespace Zintaro.Tests;

sealed class Animals : Family
{
    // Takes: red match, orange match, line, bomb, missile, hammer, strike.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("tortoise", "260", "261", "262", "263", "264", "265")
        {
            Target = (TargetType.Tortoise, 1),
            Takes = "1+1 1+1 1+1 1+1 1+1 1+1 1+1",
            Left = (level, c, r) => level.GetMiddleBlockAtLocation(c, r) is EleTortoise { isFront: false } ? 1 : 0,
            Worn = [1],
        },
        new("mole", "249", "249 MOLE_I=0", "249 MOLE_INP=100 MOLE_OUTP=100")
        {
            Target = (TargetType.MoleDiamond, 2),
            Takes = "1+1 1+1 1+1 1+1 1+1 1+1 1+1",
            Left = (level, c, r) => level.GetMiddleBlockAtLocation(c, r) is EleMole { inHole: false } ? 1 : 0,
            Doing = _ => string.Concat(Living<EleMole>().Select(mole => mole.inHole)),
        },
    ];

    public override int? Stock(TargetType target) => target == TargetType.Tortoise ? Living<EleTortoise>().Count : null;

    public override IEnumerable<string> Faults(Level level) =>
        from tortoise in Living<EleTortoise>()
        group tortoise by tortoise.itemConfig!.id into same
        where same.All(tortoise => tortoise.isFront)
        select $"all tortoises {same.Key} are on their feet, and still there";
}
