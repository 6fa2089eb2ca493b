using System.Text;
using ZintaroEngine;

/// <summary>Every script has its texts, and fits the board of its level.</summary>
public sealed class LessonsRule : IContentRule
{
    public IEnumerable<Fault> Check(ContentSources sources)
    {
        ItemConfigsLoader.Install();
        var names = new LevelResMan();
        names.Load(ConfigManager.LEVEL_RES_FILE_PATH, isEditor: false);
        var keys = TableFile.ReadRows<GuidedbFlatBuf>().Select(row => row.ID ?? "").ToHashSet();
        foreach (var (number, step) in LessonScripts.OnMap.Where(lesson => !keys.Contains(lesson.Value.Key)))
            yield return sources.InLine(TableFile.PathOf<GuidedbFlatBuf>(), 0, $"the lesson before level {number} lacks {step.Key}");

        foreach (var (number, steps) in LessonScripts.InLevel)
        {
            var file = $"{LevelLoader.Folder}/{names.GetLevelRes(number)}.json";
            if (!names.levelIdList.Contains(number))
                yield return sources.InLine(file, 0, $"level {number} has a lesson, and is not on the list of levels");
            foreach (var fault in Read(file) is { } level ? Faults(level, steps, keys) : [])
                yield return sources.InLine(file, 0, $"the lesson of level {number} {fault}");
        }
    }

    /// <summary>The end of a sentence for each fault.</summary>
    /// <param name="keys">The rows of the guide table.</param>
    public static IEnumerable<string> Faults(N_LevelConfig level, IReadOnlyList<LessonStep> steps, IReadOnlySet<string> keys)
    {
        foreach (var step in steps)
        {
            if (step.Key.Length > 0 && !keys.Contains(step.Key))
                yield return $"shows the message {step.Key}, which the guide table lacks";
            if (step.Kind == StepKind.Target && step.Slot >= level.targetList.Count)
                yield return $"taps target {step.Slot + 1}, and the level has {level.targetList.Count}";
            foreach (var (column, row) in step.Pieces.Concat(step.Opened).Where(cell => !level.IsOnGrid(cell.Column, cell.Row)))
                yield return $"lights the cell {column},{row}, which is outside the grid";
        }

        // Later moves are made on a board that has changed; the tests play those.
        if (steps.FirstOrDefault(step => step.Pieces.Count > 0) is not { Kind: StepKind.Swap or StepKind.BoosterOnPiece } first)
            yield break;
        foreach (var (column, row) in first.Pieces.Distinct().Where(cell => level.IsOnGrid(cell.Column, cell.Row)))
        {
            var piece = level.GetItemConfigInGird(itemDataType.middileJewel, column, row);
            if (piece is null or { isBlock: true })
                yield return $"needs a piece in the cell {column},{row}";
            else if (piece.itemType == itemType.RANDOM_COLOR)
                yield return $"needs a fixed colour in the cell {column},{row}";
        }
    }

    /// <summary>A file that is missing or can't be read is reported by <see cref="LevelsRule"/>.</summary>
    static N_LevelConfig? Read(string file)
    {
        try
        {
            return World.Current.Files.ReadContent(file) is { } bytes ? new N_LevelConfig(Encoding.UTF8.GetString(bytes)) : null;
        }
        catch (FormatException)
        {
            return null;
        }
    }
}
