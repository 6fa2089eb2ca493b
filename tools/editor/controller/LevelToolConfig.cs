namespace ZintaroTools;

/// <summary>Puts the engine into editor mode, and knows the folder from which levels are read and to which they are written.</summary>
public sealed class LevelToolConfig : Component
{
    /// <summary>Lies in the editor's data folder; its lines are <c>key=value</c>, and of two with one key the first counts.</summary>
    public const string TOOL_CONF_FILE = "conf.ini";

    public const string WORK_DIR_KEY = "WorkDir";

    public static Dictionary<string, string> confDict => World.Current.Get<Settings>().Values;

    public static string ConfPath => Path.Combine(World.Current.Files.DataFolder, TOOL_CONF_FILE);

    public static string GetWorkDir() => confDict.TryGetValue(WORK_DIR_KEY, out var folder) ? folder : LevelAsset.levelFileFolder;

    public static void ParseToolConf()
    {
        confDict.Clear();
        try
        {
            foreach (var line in FileIO.ReadFileByLines(ConfPath, "#"))
                if (line.Split('=', 2) is [var key, var value])
                    confDict.TryAdd(key, value);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DebugWrap.LogError(e.Message);
        }
    }

    /// <summary>Only the first one acts: the lists of levels that are in memory belong to its folder.</summary>
    protected override void OnWake()
    {
        if (QvMapData.Instance.isLevelTool)
            return;
        QvMapData.Instance.isLevelTool = true;
        QvMapDataDelegate.Instance.getLevelWorkDir = GetWorkDir;
        ParseToolConf();
    }

    sealed class Settings
    {
        public Dictionary<string, string> Values { get; } = [];
    }
}
