namespace VoZurovaRevevo.Triple;

/// <summary>A boss walks over the whole board, whichever part of it is shown.</summary>
static class BossRule
{
    [ElementRule(itemType.BOSS)]
    static string? Check(PlacedElement boss) => boss.Level.IsMulDisplay() ? "a boss would walk out of sight, for the board has several screens" : null;
}
