namespace Zintaro.Lives;

/// <summary>One player lives with the game for some days. The seed decides all that happens.</summary>
public sealed class Lifetime : IDisposable
{
    readonly Dice _dice;
    readonly Computer _computer;
    readonly Diary _diary;
    readonly Watch _watch;
    readonly BadLuck _luck;
    readonly Person _person;

    /// <param name="habits">Makes the player with the life's random numbers.</param>
    /// <param name="reader">Hears every line of the diary.</param>
    public Lifetime(int seed, Func<Dice, Habits> habits, Action<string>? reader = null, Replay? replay = null)
    {
        _dice = new Dice(seed);
        Story = new Story(seed, habits(_dice));
        _computer = new Computer(Habits, _dice, replay);
        _diary = new Diary(_computer) { Reader = reader };
        _watch = new Watch(_computer, _diary, Story);
        _luck = new BadLuck(_computer, Habits, _dice, _diary);
        _person = new Person(new Hand(_computer, _diary, Story), _computer, _dice, _watch, Story);
        _computer.Stepped += _watch.AfterStep;
        _computer.Stepped += _luck.AfterStep;
    }

    public Story Story { get; }

    Habits Habits => Story.Habits;

    /// <summary>Lives until the days are over, or until a promise is broken.</summary>
    public Story Live(int days)
    {
        try
        {
            for (; Story.Days < days; Story.Days++)
                if (Story.Days == 0 || _dice.Chance(Habits.Regularity))
                    SpendDay(Habits.FirstDay.AddDays(Story.Days));
        }
        catch (Exception e)
        {
            Story.Fault = Describe(e is LifeFault ? e.Message : $"{e}");
        }

        return Story;
    }

    public void Dispose() => _computer.Dispose();

    void SpendDay(DateTime day)
    {
        // The last sitting of an unlucky player may last over midnight.
        var (morning, night) = (8.0, Habits.IsPlain ? 22.0 : 24.0);
        var hours = (night - morning) / Habits.SittingsADay;
        for (var i = 0; i < Habits.SittingsADay; i++)
        {
            _computer.WaitUntil(day.AddHours(morning + hours * (i + _dice.Between(i == 0 ? 0 : 0.4, 1))));
            Sit();
        }
    }

    void Sit()
    {
        _person.SitDown();
        if (_computer.IsOn)
            _computer.Focus(true);
        else
            _luck.BetweenSittings();
        while (!TryToSit())
        {
        }

        _person.StandUp();
        if (!Habits.IsPlain && _dice.Chance(0.15))
        {
            _diary.Note("leaves the program open");
            _computer.Focus(false);
        }
        else
        {
            End(isKilled: !Habits.IsPlain && _dice.Chance(0.2));
        }
    }

    /// <summary>False when the program has ended before the player wanted to stop.</summary>
    bool TryToSit()
    {
        try
        {
            if (!_computer.IsOn)
                Start();
            while (_person.GoesOn)
                _person.Act();
            return true;
        }
        catch (ProgramEnd end)
        {
            End(end.IsKilled);
            _computer.Pass(_dice.Between(2, 90));
            return false;
        }
    }

    void Start()
    {
        Story.Starts++;
        _computer.Start(_watch.Begin);
        _diary.Note($"start {Story.Starts}");
        _luck.AfterStart();
        _person.AfterStart();
    }

    void End(bool isKilled)
    {
        var end = $"the program is {(isKilled ? "killed" : "closed")}{(Sight.Stake == Stake.Little ? "" : $" with {Sight.Stake} at stake")}";
        _diary.Note(end);
        Story.Count(end);
        _computer.End(isKilled, () => _watch.End(isKilled));
    }

    string Describe(string fault) => $"""
        Seed {Story.Seed}, day {Story.Days + 1}: {fault}
        The player: {Habits}.
        {_diary}
        {(_computer.IsOn ? Sight.WhatTheGameWaitsFor() : "The program is not running.")}
        Again: dotnet run --project tests/lives -- --seed {Story.Seed} --days {Story.Days + 1}{(Habits.IsPlain ? " --economy" : "")} --diary
        To see it, add: --window {Story.Starts} --after {Math.Max(0, _computer.Seconds - 20):0}
        """;
}
