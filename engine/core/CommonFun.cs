namespace VoZurovaRevevo.Core;

/// <summary>What the readers of tables, the undo of the editor and the robots share.</summary>
public static class CommonFun
{
    /// <summary>Stands for an end of a range that was not given.</summary>
    public const int OpenEnd = -1;

    /// <summary>A text cell of a table; "0" is how its authors write "no text".</summary>
    public static string? LoadStringFromFB(string? s) => s == "0" ? "" : s;

    /// <summary>A copy that shares nothing with the level, and a number that tells levels with other contents apart.</summary>
    public static N_LevelConfig DeepClone(N_LevelConfig obj, out int hashCode)
    {
        var text = obj.GetJsonStr();
        hashCode = text.GetHashCode();
        var clone = new N_LevelConfig(text) { UnknownElements = obj.UnknownElements };
        // The reader leaves the difficulty to the level's property row.
        clone.baseConfig.difficultyLevelGrade = obj.baseConfig.difficultyLevelGrade;
        return clone;
    }

    /// <summary>The levels of a test run, in the order of play. A range without a start stops before its end.</summary>
    /// <param name="levelIdLimit">Whether a closed range leaves out what <paramref name="levelIdList"/> does not name.</param>
    /// <param name="isLooplevel">Whether the range is one of pools of loop levels, counted from 1.</param>
    public static List<int> SetAutoTestIdList(int start, int end, List<int> levelIdList, bool levelIdLimit, bool isLooplevel, int looptimes)
    {
        var once = (start, end) switch
        {
            _ when isLooplevel => start < 1 ? [] : [.. Between(start, end).SelectMany(LevelsOfPool)],
            (OpenEnd, OpenEnd) => levelIdList,
            (OpenEnd, _) => [.. levelIdList.TakeWhile(id => id != end)],
            (_, OpenEnd) => [.. levelIdList.SkipWhile(id => id != start)],
            _ when levelIdLimit => [.. levelIdList.Where(id => id >= start && id <= end).Distinct().Order()],
            _ => [.. Between(start, end)],
        };
        return [.. Enumerable.Repeat(once, Math.Max(looptimes, 0)).SelectMany(static ids => ids)];
    }

    static IEnumerable<int> Between(int first, int last) => first > last ? [] : Enumerable.Range(first, last - first + 1);

    static IEnumerable<int> LevelsOfPool(int number) =>
        ConfigManager.Instance.loopLevelConfMan.GetInfo(firstPlay: false, number - 1, out var pool) ? pool.levelIds : [];
}
