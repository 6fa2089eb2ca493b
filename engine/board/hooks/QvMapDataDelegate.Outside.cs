namespace VoZurovaRevevo.Triple;

/// <content>Files, reports and the device.</content>
public sealed partial class QvMapDataDelegate
{
    /// <summary>Where a level's file lies: "Levels/{0}.json", or the same below the folder of the other variants.</summary>
    public Func<int, string> getLevelFileFolder { get; set; } = static _ => LevelLoader.LEVEL_FILE_PATH;

    /// <summary>The folder that the level editor works in. The editor fills this slot.</summary>
    public Func<string> getLevelWorkDir { get; set; } = static () => "";

    /// <summary>The level as reports name it.</summary>
    public Func<int> getLevelLogID { get; set; } = static () => QvGameData.CurrentLevel;

    /// <summary>The value of a switch of <see cref="FireBaseABVersion"/>, by its key and its default.</summary>
    public Func<string, int, int> getABValue { get; set; } = static (_, _) => 0;

    /// <summary>A routine that posts a record, given as JSON, to an address, and tells whether it arrived.</summary>
    public Func<string, string, Action<bool>, IEnumerator<Wait>> postRecord { get; set; } =
        static (_, _, _) => Enumerable.Empty<Wait>().GetEnumerator();

    /// <summary>What is left of the targets, for the name of a picture.</summary>
    public Func<string> GameManager_GetLevelNameForLevelPic { get; set; } = static () => "";

    /// <summary>The board is ready for the automatic tester, who is told the level's moves and a fifth of them.</summary>
    public Action<int, int> AutoTestRobot_StartTest { get; set; } = static (_, _) => { };

    /// <summary>The board is ready for the tool that takes its picture.</summary>
    public Action ScreenShotRobot_StartTest { get; set; } = static () => { };

    public Func<string> getDeviceIDHander { get; set; } = static () => "";

    /// <summary>A nickname in the player's language; null when there is none.</summary>
    public Func<string?> GetDefaultPlayerNameHander { get; set; } = static () => null;

    /// <summary>In bytes.</summary>
    public Func<long> getFreeDiskSpace { get; set; } = static () => long.MaxValue;

    /// <summary>The game's server let the player in.</summary>
    public Action LoginGameSuccessCallback { get; set; } = static () => { };
}
