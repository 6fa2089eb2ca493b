/// <summary>What is told of a level before it is played.</summary>
/// <remarks>It is no <see cref="Level"/>: making one would wipe the state of the level that may still run beneath the window.</remarks>
/// <param name="ShowHint">Whether the level has lessons.</param>
/// <param name="TimeLimit">The seconds that the player has; 0 in a level with moves, which every level file is.</param>
public sealed record LevelPreview(IReadOnlyList<TargetType> Targets, bool ShowHint, int TimeLimit = 0)
{
    /// <summary>The source of each target's icon. See <see cref="TargetPictures.SourceIn"/>.</summary>
    public IReadOnlyList<string> Sources { get; private init; } = [];

    /// <summary>The preview of the level that the player is at; null when its file can't be read.</summary>
    public static LevelPreview? OfCurrentLevel()
    {
        if (LevelLoader.LoadLevelConfig(QvGameData.CurrentLevel) is not { } file)
            return null;
        var targets = TargetsOf(file).ToList();
        return new(targets, Level.GetShowHintinLevel()) { Sources = targets.ConvertAll(target => TargetPictures.SourceIn(file, target)) };
    }

    static IEnumerable<TargetType> TargetsOf(N_LevelConfig file) => file.targetList
        .Where(wanted => wanted.targetValue > 0)
        .Select(wanted => N_ItemConfigs.Instance.GetItemConfig(wanted.targetId))
        .OfType<N_ItemConfig>()
        .Select(record => (TargetType)record.itemType)
        .Distinct();
}
