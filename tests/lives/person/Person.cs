using Zintaro.Gallery;

namespace Zintaro.Lives;

/// <summary>Looks at the screen and does the next thing, by habit and by chance.</summary>
sealed partial class Person(Hand hand, Computer computer, Dice dice, Watch watch, Story story)
{
    /// <summary>Seconds of game time for which windows are interesting. After that the player only looks for the way out.</summary>
    const double LongestVisit = 40;

    /// <summary>Seconds of game time in which the way out must lead to the map or into a level.</summary>
    const double LongestWayOut = 60;

    DateTime _satDown;
    double _minutes, _atHome;
    bool _hasNoLives;

    /// <summary>A sitting ends on the map, unless the player never gets there.</summary>
    public bool GoesOn => !(Sight.IsOnMap && (IsTired || _hasNoLives)) && MinutesSat < 2 * _minutes + 10;

    Habits Habits => story.Habits;

    double MinutesSat => (computer.TrueNow - _satDown).TotalMinutes;

    bool IsTired => MinutesSat >= _minutes;

    bool WantsOut => computer.Seconds - _atHome > LongestVisit;

    public void SitDown()
    {
        _satDown = computer.TrueNow;
        _hasNoLives = false;
        _hasAskedForLives = false;
        _minutes = Habits.Minutes * (Habits.IsPlain ? 1 : dice.Between(0.3, 1.5));
        _visited.Clear();
        story.Economy.SatDown();
    }

    public void StandUp() => story.Economy.StoodUp(story.Days, MinutesSat);

    public void AfterStart()
    {
        _atHome = 0;
        _lastMove = 0;
        _lastLevel = 0;
    }

    public void Act()
    {
        CheckTheWayOn();
        if (AdPlaceholder.current is { } video)
            Watch(video);
        else if (!WantsOut && dice.Chance(Sight.IsInLevel ? Habits.Whims / 4 : Habits.Whims))
            FollowWhim();
        else if (Sight.IsLoading)
            hand.Rest(1, static () => !Sight.IsLoading);
        else if (HintManager.current is not null && Pupil.Gesture is var (from, to) && (Sight.Window is null || dice.Chance(0.7)))
            Learn(from, to);
        else if (Sight.Window is { } window)
            Answer(window);
        else if (Sight.IsInLevel)
            Play();
        else if (Sight.IsOnMap)
            Travel();
        else
            Choose(target => target.IsGreen ? 4 : WantsOut ? 0 : 1);
    }

    void CheckTheWayOn()
    {
        var now = computer.Seconds;
        if (Sight.IsOnMap || Sight.IsInLevel)
            _atHome = now;
        else if (now - _atHome > LongestVisit + LongestWayOut)
            throw new LifeFault("Within a minute nothing leads to the map or into a level.");
        if (!Sight.IsInLevel)
            _lastMove = now;
        else if (now - _lastMove > LongestTurn)
            throw new LifeFault($"The level has taken no move for {LongestTurn} s.");
        if (Sight.IsInLevel || _hasNoLives)
            _lastLevel = now;
        else if (now - _lastLevel > LongestBreak)
            throw new LifeFault($"No level has begun for {LongestBreak} s.");
    }

    void Learn(Vector2 from, Vector2 to)
    {
        hand.Drag("follows the lesson", from, to);
        Pause();
    }

    void Watch(AdPlaceholder video)
    {
        if (Habits.WatchesVideos && (Habits.IsPlain || dice.Chance(0.85)))
        {
            hand.Rest(AdPlaceholder.Seconds + 1, () => video.IsDestroyed);
        }
        else
        {
            hand.Rest(dice.Between(0.1, 2));
            if (dice.Chance(0.5))
                Choose(static _ => 1);
            else if (AdPlaceholder.current is not null)
                hand.Back();
        }

        Pause();
    }

    /// <summary>Anything at any moment, and sometimes twice.</summary>
    void FollowWhim()
    {
        if (dice.Chance(0.2) || dice.Draw(Sight.Targets(), Sight.IsInStore ? ForTheStore : static _ => 1) is not { } target)
        {
            hand.Back();
        }
        else
        {
            Use(target);
            if (dice.Chance(0.25))
            {
                hand.Rest(dice.Between(0, 0.2));
                Use(target);
            }
        }

        hand.Rest(dice.Between(0, 0.6));
    }

    /// <summary>Uses one of the things in reach, each with the chance of its appeal; false if none has any.</summary>
    bool Choose(Func<Target, double> appeal)
    {
        var target = dice.Draw(Sight.Targets(), appeal);
        if (target is not null)
            Use(target);
        Pause();
        return target is not null;
    }

    void Use(Target target)
    {
        if (target.Thing is ScrollView)
        {
            hand.Scroll(target, dice.Roll(-12, 12));
            return;
        }

        hand.Press(target);
        if (target.Thing is TextField)
            hand.Type(dice.OneOf("Ann", "Ёжик", "\"a\\b\"", "{0}", "IDS_NAME", "星の子", "<b>"));
    }

    void Pause() => hand.Rest(Habits.IsHasty ? dice.Between(0.05, 0.7) : dice.Between(0.6, 1.4));
}
