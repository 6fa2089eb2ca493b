namespace Zintaro.Tests;

sealed class Takers : Family
{
    const int Fish = 8, Gems = 8;

    // Takes: red match, orange match, line, bomb, missile, hammer, strike.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("fish tank", "295 FTC=0", "295 FTC=2") { Target = (TargetType.fish, Fish), Takes = "1+1 0 1+1 1+1 1+1 1+1 1+1", Worn = [3, 6] },
        new("tank to break", "295 FTC=0") { Target = (TargetType.FishTank, 1), Takes = "1 0 1 1 1 1 1" },
        new("big windmill", "1880", "1880 BTR11=7 BTR12=3 BTR13=7 BTR14=7 BTR21=7 BTR22=7 BTR23=7 BTR24=7", "1880 BTR11=5 BTR12=3 BTR21=7 BTR24=7")
        {
            Takes = "1 0 1 1 1 1 1", Worn = [3, 7],
        },
        new("flower", "248", "248 | 154?") { Target = (TargetType.Flower, 1), Takes = "1 0 1 1 1 1 1", Worn = [1, 2, 4] },
        new("gem box", "250", "250 v1=9", "250 v1=5", "250 v1=1") { Target = (TargetType.Gem, 1), Takes = "1+1 1+1 2+2 3+3 1+1 1+1 1+1" },
    ];

    public override int? Stock(TargetType target) => target switch
    {
        TargetType.fish => Living<EleFishTank>().Sum(tank => tank.HitLives),
        TargetType.FishTank => Living<EleFishTank>().Count(tank => tank.HitLives > 0),
        TargetType.Flower => Living<EleFlower>().Count,
        TargetType.Gem => Living<EleGemBox>().Sum(box => Math.Min(box.HitLives, Gems)),
        _ => null,
    };

    public override IEnumerable<string> Faults(Level level)
    {
        foreach (var tank in Living<EleFishTank>().Where(tank => tank.HitLives != tank.fishList.Count(fish => fish.alive && fish.Object.Active)))
            yield return $"the tank in {tank.column},{tank.row} has {tank.HitLives} lives, and another number of fish";
        foreach (var tank in EleManager.Instance.fishTankList.Where(tank => tank.HitLives < 1))
            yield return $"the broken tank of {tank.column},{tank.row} is still registered";
        foreach (var mill in Living<EleBigWindmill>().Where(mill => mill.IsAllComplete()))
            yield return $"the big windmill in {mill.column},{mill.row} is charged and has not fired";
        if (QvMapData.Instance.hitingAllByBigWindmill)
            yield return "a big windmill still hits all";
    }
}
