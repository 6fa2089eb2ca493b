/// <summary>Counts what was played since the program started.</summary>
public sealed class SessionManager
{
    public static SessionManager current => World.Current.Get<SessionManager>();

    public int SessionLevelPlays { get; private set; }
    public int ExtraMovesBought { get; set; }

    /// <summary>The level that was lost last, <see cref="LastLevelLoses"/> times in a row.</summary>
    public int LastLevel { get; private set; }

    public int LastLevelLoses { get; private set; }

    public void OnLevelStart() => SessionLevelPlays++;

    public void OnMissionFailed()
    {
        LastLevelLoses = LastLevel == QvGameData.CurrentLevel ? LastLevelLoses + 1 : 1;
        LastLevel = QvGameData.CurrentLevel;
    }
}
