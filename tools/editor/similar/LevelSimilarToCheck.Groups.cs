namespace ZintaroTools;

/// <content>Lists each level together with all that are like it.</content>
public static partial class LevelSimilarToCheck
{
    public const string COMPREHENSIVE_RESULT = "ComprehensiveSimilarResult.txt", BACKGROUND_RESULT = "BackgroundSimilarResult.txt";

    /// <summary>Groups by the shape of the board.</summary>
    public static void GetBackgroundSimilarInfo(float p) => GetSimilarInfo(p, BACKGROUND_RESULT, itemDataType.fixBackground);

    public static void GetAllSimilarInfo(float p) => GetSimilarInfo(p, COMPREHENSIVE_RESULT, itemDataType.All);

    /// <summary>Writes the groups whose similarity in a layer reaches <paramref name="p"/> to a file, and opens it.</summary>
    public static void GetSimilarInfo(float p, string outPutFile, itemDataType t)
    {
        if (simlarInfoDict.Count == 0)
            return;

        var lines = simlarInfoDict.Select(level => GroupOf(level.Key, level.Value, p, t)).Where(group => group.Count > 0)
            .Select(group => string.Join(',', group.Order())).Distinct().Select((ids, number) => $"[{number}]: {ids},").ToList();
        DebugWrap.Log("------------ result -----------");
        foreach (var line in lines)
            DebugWrap.Log(line);

        var path = PathOf(outPutFile);
        var isWritten = FileIO.SaveToFile(path, lines);
        EventSystem.Instance.PushEvent(EventNames.EVENT_UPDATE_SIMILAR_WIN_MSG,
            isWritten ? $"Groups found: {lines.Count}. They are in {path}" : $"{path} could not be written.");
        if (isWritten)
            Workbench.Instance.View(path);
    }

    static List<int> GroupOf(int id, SimilarRecords records, float p, itemDataType t)
    {
        var group = new List<int>();
        foreach (var pair in records.Pairs)
        {
            // In the threshold's own precision, or 0.87 would not reach 87 %.
            if (!((float)pair.ValueOf(t) >= p))
                continue;
            if (group.Count == 0)
                group.AddRange(pair.Level1, pair.Level2);
            else if (pair.Level1 == id || pair.Level2 == id)
                group.Add(pair.Level1 == id ? pair.Level2 : pair.Level1);
        }

        return group;
    }
}
