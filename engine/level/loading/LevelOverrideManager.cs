namespace VoZurovaRevevo.Triple;

/// <summary>Figures that take the place of a level's own. There is no source for them, so it never counts as loaded.</summary>
public sealed class LevelOverrideManager : Component
{
    const int None = -1;

    readonly Dictionary<int, int> _config = [], _configTime = [], _bombPhases = [], _scores2star = [], _scores3star = [];

    public static LevelOverrideManager? current => World.Current.Find<LevelOverrideManager>().Alive();

    public bool IsLoaded { get; private set; }

    public bool isLoading { get; private set; }

    public string ConfigVersion { get; private set; } = "";

    public int GetMoves(int level) => Find(_config, level);

    public int GetTime(int level) => Find(_configTime, level);

    public int GetBombPhase(int level) => Find(_bombPhases, level);

    public int Get2StarScore(int level) => Find(_scores2star, level);

    public int Get3StarScore(int level) => Find(_scores3star, level);

    /// <summary>Begins a loading that never ends.</summary>
    public void LoadData() => isLoading = true;

    protected override void OnWake()
    {
        if (current is not null)
        {
            Object.Destroy();
            return;
        }

        World.Set(this);
        Object.Survives = true;
        LoadData();
    }

    int Find(Dictionary<int, int> figures, int level) => IsLoaded ? figures.GetValueOrDefault(level, None) : None;
}
