namespace Zintaro.Tests;

sealed class Fires : Family
{
    const string OneHit = "1+1 1+1 1+1 1+1 1+1 0 1+1";

    // Takes: red match, orange match, line, bomb, missile, hammer, strike. What is left of a switch is that it is on.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("fire", "148") { Target = (TargetType.Fire, 1), Takes = OneHit, Doing = Moves(fire => fire is { FastSpread: false, IsBlaze: false }) },
        new("wildfire", "146") { Target = (TargetType.Fire, 1), Takes = OneHit, Doing = Moves(fire => fire.FastSpread) },
        new("blaze", "147") { Target = (TargetType.Fire, 1), Takes = OneHit, Doing = Moves(fire => fire.IsBlaze), Spoils = TargetType.Dragon },
        new("torch", "193 v1=9") { Doing = _ => $"{Living<EleFire>().Count}", Spoils = TargetType.Dragon },
        new("torch switch", "192 v1=# | 193 v1=# at=1,0") { Takes = "1 1 1 1 1 0 1", Left = IsOn, Worn = [1], Spoils = TargetType.Dragon },
    ];

    public override IEnumerable<string> Faults(Level level)
    {
        if (level.GetLevelTargetInfo(TargetType.Fire) is { } target && target.GetLastNum() != Living<EleFire>().Count)
            yield return $"{Living<EleFire>().Count} fires burn, and the target says {target.GetLastNum()}";
        foreach (var it in Living<EleTorchSwitch>().Where(it => it.IsSwitching || it is { isSolved: true, TargetTorch.IsOn: true }))
            yield return $"{it} has not put its torch out";
    }

    static int IsOn(Level level, int c, int r) => level.GetMiddleBlockAtLocation(c, r) is EleTorchSwitch { IsOn: true } ? 1 : 0;

    static Func<Level, string> Moves(Func<EleFire, bool> isOfKind) => _ => $"{Living<EleFire>().Where(isOfKind).Sum(fire => fire.counter)}";
}
