namespace Zintaro.Lives;

/// <summary>Progress never falls, and no restart takes away what was won. What an event counts holds until its period ends.</summary>
sealed class ProgressWatch(Computer computer)
{
    /// <summary>Seconds before the end of a period from which its counts may be gone, and by which a countdown may be short.</summary>
    const int Margin = 90;

    Dictionary<string, Figure> _best = [], _stored = [];
    int _level, _clockChanges;
    LevelEndWindow? _win;
    (MapScene? Scene, DateTime Day, int ClockChanges) _map;

    /// <param name="Until">The end of the period.</param>
    readonly record struct Figure(double Value, DateTime Until);

    static TripleEngineData Player => TripleEngineData.instance;

    public void Begin() => _stored = new(_best);

    public void ForgetThisStart() => _best = _stored;

    public void AfterStep()
    {
        if (Player.openedLevel < _level)
            throw new LifeFault($"The newest level fell from {_level} to {Player.openedLevel}.");
        _level = Player.openedLevel;
        if (MapScene.instance != _map.Scene)
            _map = (MapScene.instance, computer.Now.Date, computer.ClockChanges);
        if (Sight.Window?.Get<LevelEndWindow>() is not { } end || end == _win || GameManagerSplit.current?.Result != levelResult.suc)
            return;
        _win = end;
        if (!Player.isLoopLevel && GameManager.current!.level.LevelNumber is var won && (Player.completedLevel < won || Player.GetLevelScore(won) == 0))
            throw new LifeFault($"Level {won} is shown as won, but is not booked.");
    }

    public void Compare()
    {
        if (computer.ClockChanges != _clockChanges)
            _best = _best.Where(static figure => figure.Value.Until == DateTime.MaxValue).ToDictionary();
        _clockChanges = computer.ClockChanges;
        foreach (var (name, now) in Figures())
        {
            if (_best.TryGetValue(name, out var before) && now.Value < before.Value && computer.Now < before.Until)
                throw new LifeFault($"The {name} fell from {before.Value} to {now.Value}.");
            _best[name] = now;
        }
    }

    IEnumerable<(string Name, Figure Figure)> Figures()
    {
        var events = ActivityData.Instance;
        var calendar = events.switchRuntimeMan;
        yield return Lasting("completed level", Player.completedLevel);
        yield return Lasting("stars", Player.levelStatistics.Keys.Sum(Player.GetLevelStar));
        yield return Lasting("scores", Player.levelStatistics.Values.Sum(static best => (double)best.score));
        yield return Lasting("star chests", Player.startAwardId);
        yield return Lasting("moons", calendar.moonAwardRuntimeMan.moonCount);
        yield return Lasting("ads removed", Player.removeAd);
        yield return Lasting($"coins of the piggy bank after level {events.goldPigData.boughtLevel}", events.goldPigData.curCoin);

        // Between a period's end and the next map its counts are still the old ones.
        if (_map.Scene is null || Sight.IsLoading || _map.Day != computer.Now.Date || _map.ClockChanges != computer.ClockChanges)
            yield break;
        var passes = calendar.GetOpenedFestivalSwitch().Select(row => events.festivalDataMan.GetFestivalData(row.ActivityID)).OfType<PassData>();
        foreach (var pass in passes.Append(events.seasonData))
        {
            yield return Of(pass.Type, "items", pass.curItemCount);
            yield return Of(pass.Type, "paid pass", pass.isVip ? 1 : 0);
        }

        foreach (var mission in (CollectMissionData[])[events.collectJewelMission, events.makePowerUpJewelMission])
            yield return Of(mission.switchType, "step", mission.curLevel);
        yield return Of(switchType.tower, "floor", events.towerData.curFloorIndex);
        yield return Of(switchType.superTreasure, "card", events.superTreasureData.curId);
        yield return Of(switchType.snailRacing, "chests", events.snailRacingData.awardGotList.Count);
        yield return Lasting($"crowns of round {events.loopLevelData.openIndex}", events.loopLevelData.crownCount);

        static (string, Figure) Lasting(string name, double value) => (name, new Figure(value, DateTime.MaxValue));

        (string, Figure) Of(switchType type, string name, int value) =>
            ($"{name} of {type}", new Figure(value, computer.Now.AddSeconds(calendar.GetActivityCloseTime(type) - Margin)));
    }
}
