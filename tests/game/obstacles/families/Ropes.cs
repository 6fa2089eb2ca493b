namespace Zintaro.Tests;

sealed class Ropes : Family
{
    // The hit table aims at the cell to the right of a vertical rope.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("rope", "502", "501 | 511 | 511 at=1,0", "512 | 512 at=1,0", "511") { Takes = "1 1 1 1 1 1 2", Aim = new(1, 0), Left = Lives },
        new("steel rope", "503 | 513", "513 | 513 at=1,0", "503"),
    ];

    public override IEnumerable<string> Faults(Level level) =>
        from rope in QvMapData.Instance.ropeDict.Values
        where rope.waitForDestroy || !rope.Object.IsActive
        select $"the rope of {rope.Column},{rope.Row} has broken, and still bars the way";

    static int Lives(Level level, int c, int r) =>
        (QvMapData.Instance.GetRope(c - 1, r, horizontal: false)?.HitLives ?? 0) + (QvMapData.Instance.GetRope(c, r, horizontal: true)?.HitLives ?? 0);
}
