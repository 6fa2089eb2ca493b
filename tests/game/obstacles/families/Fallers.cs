namespace Zintaro.Tests;

/// <summary>The obstacles that fall like jewels.</summary>
sealed class Fallers : Family
{
    // Takes: red match, orange match, line, bomb, missile, hammer, strike.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("drop block", "195") { Target = (TargetType.DropBlock, 1), Takes = "0 0 1+1 1+1 1+1 1+1 1+1" },
        new("mystery box", "194") { Takes = "1 1 1 1 1 1 1" },
        new("rock mine", "285", "284", "283") { Target = (TargetType.RockMine, 1), Takes = "1 1 1 1 1 1 3+1" },
        new("cat backpack", "288 Cat_I=1", "287 Cat_I=1", "286 Cat_I=1", "288", "287", "286")
        {
            Target = (TargetType.CatBackpack, 1),
            Takes = "1+1 1+1 1+1 1+1 1+1 1+1 3+1",
            Doing = _ => string.Concat(Living<EleCatBackpack>().Select(bag => bag.canBeHit)),
        },
    ];

    public override int? Stock(TargetType target) => target switch
    {
        TargetType.DropBlock => Living<EleDropBlock>().Count,
        TargetType.RockMine => Living<EleRockMine>().Count,
        // A gun's strike takes all of a bag's lives and frees only one cat.
        TargetType.CatBackpack when Living<EleRocketGun>().Count == 0 => Living<EleCatBackpack>().Sum(bag => bag.hitPoints),
        _ => null,
    };

    public override IEnumerable<string> Faults(Level level)
    {
        var bags = Living<EleCatBackpack>();
        if (EleManager.Instance.catBackpack.Count != bags.Count || bags.Except(EleManager.Instance.catBackpack).Any())
            yield return $"{bags.Count} bags are on the board, and {EleManager.Instance.catBackpack.Count} in the registry";
        foreach (var mine in Living<EleRockMine>().Where(mine => mine.hitPoints == 0))
            yield return $"the mine of {mine.column},{mine.row} has not exploded";
    }
}
