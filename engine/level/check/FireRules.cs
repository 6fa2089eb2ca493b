namespace VoZurovaRevevo.Triple;

/// <summary>What a level must not do with blazes, torches and their switches.</summary>
static class FireRules
{
    const int LevelOfBlaze = 2;

    [ElementRule(itemType.SWITCH)]
    static string? CheckSwitch(PlacedElement it) =>
        PlacedElement.All(it.Level).Any(other => other.Record.itemType == itemType.FIREBASKET && other.Value == it.Value)
            ? null
            : $"a switch has the code {it.Value}, which no torch has";

    [ElementRule(itemType.FIREBASKET)]
    static string? CheckTorch(PlacedElement it) => CheckEggs(it.Level, "a torch");

    [ElementRule(itemType.FIRE)]
    static string? CheckBlaze(PlacedElement it) => it.Record.lev == LevelOfBlaze ? CheckEggs(it.Level, "a blaze") : null;

    static string? CheckEggs(N_LevelConfig level, string burner) =>
        level.targetList.Exists(target => target.targetId == GameDefine.TARGET_ID_OFFSET + (int)TargetType.Dragon) && !TargetSources.IsSpawned(level, TargetType.Dragon)
            ? $"{burner} may burn the eggs that the level asks for, and no spawner brings new ones"
            : null;
}
