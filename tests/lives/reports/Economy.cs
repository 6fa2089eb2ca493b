namespace Zintaro.Lives;

/// <summary>What a life tells about the tables: how long lives last, what coins buy, and how many windows follow a level.</summary>
public sealed class Economy
{
    const int Week = 7, LeastMinutes = 20, MostWindows = 2, StepsOfAPress = 4;

    readonly List<(int Day, double Minutes)> _sittings = [];
    readonly List<List<string>> _rows = [];
    readonly Dictionary<OutputType, int> _coins = [];
    int _firstOffers, _affordable;
    List<string>? _row;
    Popup? _pressedIn;
    long _answerBy;
    OutputType _lastSource;

    /// <summary>The offers of more moves in this level.</summary>
    internal int Offers { get; private set; }

    /// <summary>The three figures, for players who watch videos and for those who don't.</summary>
    public static IEnumerable<string> Read(IEnumerable<Story> stories) => stories.GroupBy(static story => story.Habits.WatchesVideos)
        .OrderBy(static kind => kind.Key)
        .SelectMany(static kind => Read(kind.Key ? "who watch videos" : "who watch no videos", [.. kind]));

    internal void SatDown() => (_row, _answerBy) = (null, 0);

    internal void StoodUp(int day, double minutes) => _sittings.Add((day, minutes));

    internal void BeginLevel() => (Offers, _row) = (0, []);

    internal void Gained(PropsGained grant)
    {
        _lastSource = grant.source == OutputType.recovery ? _lastSource : grant.source;
        if (grant.type == propsType.gold)
            _coins[grant.source] = _coins.GetValueOrDefault(grant.source) + grant.amount;
    }

    /// <summary>A press on the map ends a row of windows; one in a window explains what opens at once, or while that stays.</summary>
    internal void Pressed(Target target)
    {
        _pressedIn = target.Thing.Object.GetAbove<Popup>();
        _answerBy = target.IsCross || _pressedIn is null || IsReward(_pressedIn) ? 0 : World.Current.Clock.Steps + StepsOfAPress;
        if (_pressedIn is null && MapScene.instance is not null)
            _row = null;
    }

    internal void Opened(Popup window)
    {
        if (window.Get<MovesOffer>() is { } offer && ++Offers == 1)
            CountOffer(offer);
        var isAskedFor = _pressedIn is { IsDestroyed: false, IsClosing: false } || World.Current.Clock.Steps <= _answerBy;
        // The flight of a mission's items is made as a window, but wants no press.
        var isInTheWay = window.Get<ObjectivesNewControl>() is null && Sight.NameOf(window) != MapScene.MissionGainWindow;
        if (_row is null || MapScene.instance is null || isAskedFor || !isInTheWay)
            return;
        if (_row.Count == 0)
            _rows.Add(_row);
        _row.Add(IsReward(window) ? $"{Sight.NameOf(window)} ({_lastSource})" : Sight.NameOf(window));
    }

    static bool IsReward(Popup window) => window.Get<GiftControl>() is not null || window.Get<ChestWindow>() is not null;

    static IEnumerable<string> Read(string kind, List<Story> lives)
    {
        var (all, days) = (lives.ConvertAll(static life => life.Economy), (double)Math.Max(1, lives.Sum(static life => life.Days)));
        var minutes = all.SelectMany(static one => one._sittings).Where(static sitting => sitting.Day < Week).ToList();
        var brief = minutes.Where(static sitting => sitting.Minutes < LeastMinutes).ToList();
        var rows = all.SelectMany(static one => one._rows).ToList();
        var tooLong = rows.Where(static row => row.Count > MostWindows).CountBy(static row => string.Join(", ", row)).ToList();
        var coins = all.SelectMany(static one => one._coins).GroupBy(static gain => gain.Key, static gain => gain.Value);
        return
        [
            $"{lives.Count} daily players who never buy and {kind}, {lives.Sum(static life => life.Levels) / days:0} levels a day, "
                + $"up to level {lives.Average(static life => life.NewestLevel):0}:",
            $"  Sittings of the first week under {LeastMinutes} minutes: {brief.Count} of {minutes.Count}; "
                + $"the shortest {minutes.Select(static sitting => sitting.Minutes).DefaultIfEmpty().Min():0.0}; by day: "
                + string.Join(' ', Enumerable.Range(0, Week).Select(day => brief.Count(sitting => sitting.Day == day))),
            $"  More moves can be afforded {all.Sum(static one => one._affordable) / days:0.00} times a day, "
                + $"at {all.Sum(static one => one._firstOffers) / days:0.0} levels that run out of moves",
            $"    coins a day: {string.Join(", ", coins.OrderByDescending(static source => source.Sum()).Select(source => $"{source.Sum() / days:0} {source.Key}"))}",
            $"  More than {MostWindows} automatic windows in a row: after {tooLong.Sum(static row => row.Value)} of {lives.Sum(static life => life.Levels)} "
                + $"levels; the longest row has {rows.Select(static row => row.Count).DefaultIfEmpty().Max()}",
            .. tooLong.OrderByDescending(static row => row.Value).Take(8).Select(static row => $"    {row.Value} x {row.Key}"),
        ];
    }

    /// <summary>Only the first offer of a level counts, and not the free ones of the first levels.</summary>
    void CountOffer(MovesOffer offer)
    {
        var isForBooster = offer is LoadingBoard { useItemForFiveMove.Active: true };
        if (!isForBooster && offer.BuyCostText.Text == "0")
            return;
        _firstOffers++;
        _affordable += isForBooster || TripleEngineData.instance.playerCoin > offer.cost ? 1 : 0;
    }
}
