namespace ZintaroTools;

/// <content>Compares every level with every other, and keeps the results in the editor's data folder.</content>
public static partial class LevelSimilarToCheck
{
    public const string SIMILAR_DATA_FILE = "SimilarData.json";

    /// <summary>The pairs of each level, from an analysis or from its cache.</summary>
    public static OrderedDictionary<int, SimilarRecords> simlarInfoDict => State.Levels;

    public static bool _analysising => State.IsRunning;

    static Analysis State => World.Current.Get<Analysis>();

    /// <summary>Takes one level a step, so that the window answers meanwhile. Ends at once when another analysis runs.</summary>
    public static IEnumerator<Wait> AnalysisSimilar(List<N_LevelInfo> levels)
    {
        var state = State;
        if (state.IsRunning)
            yield break;
        state.IsRunning = true;
        state.Levels = [];
        try
        {
            var prints = levels.ConvertAll(level => level.config is null ? null : new LevelPrint(level.config));
            for (var i = 0; i < levels.Count; i++)
            {
                state.Levels[levels[i].id] = Compare(levels, prints, i);
                EventSystem.Instance.PushEvent(EventNames.EVENT_UPDATE_SIMILAR_CHECK_PERCENT, (float)i / levels.Count);
                yield return Wait.FixedStep;
            }

            EventSystem.Instance.PushEvent(EventNames.EVENT_UPDATE_SIMILAR_CHECK_PERCENT, 1);
            DebugWrap.Log("Analysis similar complete!");
            var saved = SaveSimilarData(openFolder: false);
            yield return Wait.While(() => !saved.IsCompleted);
        }
        finally
        {
            state.IsRunning = false;
        }
    }

    /// <summary>Writes the cache on another thread; the task ends in the step after that.</summary>
    public static Task SaveSimilarData(bool openFolder)
    {
        var (path, levels, oneAtATime) = (PathOf(SIMILAR_DATA_FILE), simlarInfoDict.ToList(), State.Writing);
        var done = new TaskCompletionSource();
        DebugWrap.Log($"Save To {path}");
        World.Current.Threads.Run(Write, Written, Failed);
        return done.Task;

        bool Write()
        {
            lock (oneAtATime)
                SimilarCache.Write(path, levels);
            return openFolder;
        }

        void Written(bool show)
        {
            done.SetResult();
            if (show)
                Workbench.Instance.Reveal(path);
        }

        void Failed(Exception e)
        {
            done.SetResult();
            Complain($"{path} was not written: {e.Message}");
        }
    }

    /// <summary>Takes the results from the cache; false when there is none.</summary>
    public static bool LoadSimilarData() => Take(ReadCache(PathOf(SIMILAR_DATA_FILE)));

    /// <summary>Takes the results from the cache, which another thread reads. <paramref name="done"/> also hears how many pieces of the file were no records.</summary>
    public static void LoadSimilarData(Action<bool, int> done)
    {
        var (path, before) = (PathOf(SIMILAR_DATA_FILE), State.Levels);
        World.Current.Threads.Run(() => ReadCache(path), read =>
        {
            // An analysis that began meanwhile knows better.
            if (State.Levels == before)
                done(Take(read), read?.FaultCount ?? 0);
        }, e => Complain($"{path} can't be read: {e.Message}"));
    }

    static string PathOf(string file) => Path.Combine(World.Current.Files.DataFolder, file);

    static void Complain(string message)
    {
        DebugWrap.LogError(message);
        EventSystem.Instance.PushEvent(EventNames.EVENT_UPDATE_SIMILAR_WIN_MSG, message);
    }

    static SimilarCache.Contents? ReadCache(string path) => File.Exists(path) ? SimilarCache.Read(path) : null;

    static bool Take(SimilarCache.Contents? read)
    {
        if (read is null)
            return false;
        foreach (var piece in read.Faults)
            DebugWrap.LogError($"Formart error, {piece}");
        State.Levels = read.Levels;
        return true;
    }

    static SimilarRecords Compare(List<N_LevelInfo> levels, List<LevelPrint?> prints, int i)
    {
        if (prints[i] is not { } one)
            return new SimilarRecords(0);

        var records = new SimilarRecords(levels.Count - 1);
        var layers = new Dictionary<itemDataType, double>();
        for (var k = 0; k < levels.Count; k++)
        {
            if (k == i || prints[k] is not { } other)
                continue;
            layers.Clear();
            var pair = new SimilarRecords.Pair(levels[i].id, levels[k].id, GetSimilar(one, other, layers));
            foreach (var (layer, share) in layers)
                pair.Set(layer, share);
            records.Pairs.Add(pair);
        }

        return records;
    }

    sealed class Analysis
    {
        public OrderedDictionary<int, SimilarRecords> Levels { get; set; } = [];

        public bool IsRunning { get; set; }

        public Lock Writing { get; } = new();
    }
}
