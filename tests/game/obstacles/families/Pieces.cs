namespace Zintaro.Tests;

/// <summary>What the engine has of its own.</summary>
sealed class Pieces : Family
{
    public override IEnumerable<Specimen> Specimens =>
    [
        new("ice shell", "221", "220") { Takes = "0 0 1 1 1 1 2", Left = (level, c, r) => level.GetJewel(c, r, skipIceCover: false)?.iceShellLevel ?? 0 },
        new("lily pad", "1850", "104", "103") { Target = (TargetType.lilipad, 1), Takes = "1 1 1 1 1 1 3+1" },
        new("egg", "128") { Target = (TargetType.Dragon, 1) },
    ];
}
