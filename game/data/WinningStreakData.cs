/// <summary>Levels won one after another, which give boosters for the next.</summary>
public sealed class WinningStreakData : IEventData
{
    public const string WINNING_STREAK_KEY = "winning_streak";

    /// <summary>The boosters of the longest streak; a streak of one gives the first two, and each further win one more.</summary>
    static readonly propsType[] Awards = [propsType.linePre, propsType.preRocket, propsType.doubleMissilePre, propsType.windMillPre];

    /// <summary>A damaged save may hold any number, and the next win must still have room.</summary>
    const int Longest = 1_000_000;

    /// <summary>From this many wins on, a streak gives all boosters, and is shown as this long.</summary>
    public static int FullStreak => Awards.Length - 1;

    int _curWinningStreak;

    public int curWinningStreak
    {
        get => _curWinningStreak;
        set
        {
            _curWinningStreak = value;
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_SET_DATA_INT, WINNING_STREAK_KEY, value);
            PrefsWrap.Save();
        }
    }

    /// <summary>Takes up the streak where the last run left it.</summary>
    public void Init() => _curWinningStreak = Math.Clamp(PrefsWrap.GetInt(WINNING_STREAK_KEY), 0, Longest);

    public void AddWinningStreak() => curWinningStreak++;

    public void ResetWinningStreak() => curWinningStreak = 0;

    public void Reset() => curWinningStreak = 0;

    /// <summary>The boosters that lie on the board when the next level starts.</summary>
    public List<propsType> GetAwardItems() => [.. Awards[..GetAwardItemsCount()]];

    public int GetAwardItemsCount() => curWinningStreak <= 0 ? 0 : Math.Min(curWinningStreak + 1, Awards.Length);

    public bool IsOpenWinningStreak() =>
        FireBaseABVersion.GetABValue(FireBaseABVersion.PRELUDE_PROP) != 0
        && TripleEngineData.instance.openedLevel >= Engine.Instance.engineConfig.GetInt(Tunables.WinningStreakOpenLevel);
}
