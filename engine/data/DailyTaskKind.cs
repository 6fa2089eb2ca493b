namespace VoZurovaRevevo.Triple;

/// <summary>The kinds of daily tasks, as "DailyTask.csv" and their texts and pictures number them. Progress is counted for each.</summary>
public static class DailyTaskKind
{
    public const int
        RedJewels = 1, YellowJewels = 2, GreenJewels = 3, BlueJewels = 4, PinkJewels = 5,
        MakeLineBlasters = 6, MakeBombs = 7, MakeWindmills = 8, MakeRockets = 16,
        WinLevels = 9, PlayLevels = 10, WinTowerLevels = 14, PlayTowerLevels = 15,
        CombineSpecials = 11, UseBoosters = 12, WatchVideos = 13;

    /// <summary>The kinds are numbered from 1 to this.</summary>
    public const int Last = 16;
}
