namespace Zintaro.Lives;

/// <content>On the map: red dots first, then the next level.</content>
sealed partial class Person
{
    /// <summary>Seconds of game time between two levels.</summary>
    const double LongestBreak = 900;

    /// <summary>What was pressed for a red dot that is still there, by name. Some dots never go.</summary>
    readonly HashSet<string> _visited = [];

    MapScene? _map;
    double _lastLevel;
    bool _hasAskedForLives;

    static bool HasLives => Configure.instance is { life: > 0 } or { timerInfinite: > 0 };

    void Travel()
    {
        if (_map != MapScene.instance)
        {
            // Stars fly, the avatar walks, and windows open by themselves.
            _map = MapScene.instance;
            hand.Rest(Habits.IsHasty ? dice.Between(0, 3) : 6, static () => !Sight.IsOnMap);
            return;
        }

        // A press would cut the arrival short, and with it the row of windows that the economy counts.
        if (Habits.IsPlain && _map!.WaitingFor() != "")
        {
            hand.Rest(0.5, static () => !Sight.IsOnMap);
            return;
        }

        watch.OnMap();
        var targets = Sight.Targets();
        // The folders of both sides share a name: one dot keeps it.
        _visited.ExceptWith(targets.Where(static target => !target.HasDot).Select(NameOf).Except(targets.Where(static target => target.HasDot).Select(NameOf)));
        if (dice.Draw(targets, target => target.HasDot && !_visited.Contains(NameOf(target)) ? 1 : 0) is { } errand)
        {
            _visited.Add(NameOf(errand));
            Use(errand);
        }
        else if (!Habits.IsPlain && dice.Chance(0.35) && dice.Draw(targets, AppealOnMap) is { } sight)
        {
            Use(sight);
        }
        else if (!HasLives && (_hasAskedForLives || Habits.IsPlain && !Habits.WatchesVideos))
        {
            _hasNoLives = true;
        }
        else if (targets.Find(static target => target.Thing.Object.Name == MapScene.PlayButton) is { } play)
        {
            _hasAskedForLives = !HasLives;
            Use(play);
        }

        Pause();
    }

    static string NameOf(Target target) =>
        target.Thing.Object.GetAbove<ActivityControl>() is { } icon ? $"{icon.ActivityId}" : target.Thing.Object.Name;

    /// <summary>Events with levels of their own are the most inviting, old levels the least.</summary>
    static double AppealOnMap(Target target) => target.Thing.Object.GetAbove<ActivityControl>()?.ActivityId switch
    {
        switchType.loopLevel => 40,
        switchType.tower => 20,
        switchType.superTreasure => 8,
        _ => target.IsIn<UILevel>() ? 0.2 : 1,
    };
}
