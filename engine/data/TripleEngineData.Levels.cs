using System.Text.Json;

namespace VoZurovaRevevo.Triple;

/// <content>Stars and scores of the levels, and the awards that were taken for them.</content>
public sealed partial class TripleEngineData
{
    const int AllStars = 3, AwardLevelOfChapter = 10;

    /// <summary>The score of a finished level of which nothing is known any more.</summary>
    const int ScoreWithoutRecord = 10000;

    public Dictionary<int, LevelStatisticsInfo> levelStatistics { get; } = [];

    /// <summary>The levels that give a spin of the lucky wheel: the tenth of every chapter from the second on.</summary>
    public List<int> AwardLevelList =>
        field ??= [.. ConfigManager.Instance.backgroundConfMan.LevelMapMaxList.Skip(1).SkipLast(1).Select(before => before + AwardLevelOfChapter)];

    /// <summary>The levels whose award was taken.</summary>
    public List<int> levelawardStatistics { get; } = [];

    /// <summary>All stars of the player; 0 while they are not counted.</summary>
    public int StarAllNumber { get; set; }

    /// <summary>The part of <see cref="StarAllNumber"/> that hard levels gave.</summary>
    public int StarHardlevelNumber { get; set; }

    /// <summary>The stars that the last win added.</summary>
    public int PassLevelAddStarNum { get; set; }

    public int GetLevelScore(int level) => levelStatistics.TryGetValue(level, out var best) ? best.score : 0;

    /// <summary>The stars of a level. A finished one without a record gets one, with all stars.</summary>
    public int GetLevelStar(int level)
    {
        if (levelStatistics.TryGetValue(level, out var best))
            return best.star;
        if (level >= openedLevel)
            return 0;
        SaveLevelStatistics(level, ScoreWithoutRecord, AllStars, false);
        return AllStars;
    }

    /// <summary>Keeps the better of the old and the new result. Answers whether the score is a new best, and the stars before and now.</summary>
    public (int isBestScore, int starsBefore, int stars) SaveLevelStatistics(int level, int score, int star, bool firstPass)
    {
        if (!levelStatistics.TryGetValue(level, out var best))
        {
            levelStatistics[level] = new LevelStatisticsInfo(star, score);
            PrefsWrap.SetInt(ScoreKey(level), score);
            PrefsWrap.SetInt(StarsKey(level), star);
            PrefsWrap.Save();
            return star == AllStars && !firstPass ? (1, 1, AllStars) : default;
        }

        var change = (isBestScore: 0, starsBefore: best.star, stars: star);
        if (best.score < score)
        {
            best.score = score;
            change.isBestScore = 1;
            PrefsWrap.SetInt(ScoreKey(level), score);
        }

        if (best.star < star)
        {
            best.star = star;
            PrefsWrap.SetInt(StarsKey(level), star);
        }

        PrefsWrap.Save();
        return change;
    }

    public bool GetLevelAwardStatistics(int level) => levelawardStatistics.Contains(level);

    /// <summary>Notes that the award of a level was taken.</summary>
    public void SaveLevelAwardStatistics(int level)
    {
        if (levelawardStatistics.Contains(level))
            return;
        levelawardStatistics.Add(level);
        SaveData(Configure.levelaward_statistics, JsonSerializer.Serialize(levelawardStatistics));
    }

    /// <summary>Counts the stars, unless they are counted.</summary>
    public void UpdateStarAllNumber()
    {
        if (StarAllNumber != 0)
            return;
        var sum = 0;
        for (var level = 1; level <= openedLevel; level++)
            sum += GetLevelStar(level);
        foreach (var id in GetHardLevelShowId())
        {
            var stars = Group(id).star.Sum();
            StarHardlevelNumber += stars;
            sum += stars;
        }

        StarAllNumber = sum;
    }

    static string ScoreKey(int level) => $"level{level}-score";

    static string StarsKey(int level) => $"level{level}-stars";

    void LoadLevelStatistics()
    {
        // The map's last level is not known yet, and a damaged number must not fill the memory with records.
        const int mostLevels = 20_000;
        openedLevel = Math.Min(openedLevel, mostLevels);
        levelStatistics.Clear();
        for (var level = 1; level <= openedLevel; level++)
            levelStatistics[level] = new LevelStatisticsInfo(PrefsWrap.GetInt(StarsKey(level)), PrefsWrap.GetInt(ScoreKey(level)));
        LoadAwards();
        StarAllNumber = 0;
        UpdateStarAllNumber();
    }

    void LoadAwards()
    {
        levelawardStatistics.Clear();
        if (PrefsWrap.GetString(Configure.levelaward_statistics) is not { Length: > 0 } stored)
            return;
        try
        {
            levelawardStatistics.AddRange(JsonSerializer.Deserialize<int[]>(stored) ?? []);
        }
        catch (JsonException e)
        {
            DebugWrap.LogError($"The awards taken for levels can't be read: {e.Message}");
        }
    }
}
