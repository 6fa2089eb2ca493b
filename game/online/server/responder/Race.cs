using static TurtleData;

namespace VoZurovaRevevo.Client;

/// <summary>The player's race against four computer players.</summary>
/// <param name="Began">In the seconds of <see cref="ResponderState.Now"/>.</param>
/// <param name="Levels">How many levels the player has won in the race.</param>
/// <param name="LastWin">When the player won the last of them.</param>
sealed record Race(long Began, int Levels, long LastWin)
{
    /// <summary>About how long each rival takes.</summary>
    static readonly double[] Days = [1, 2, 4, 6];

    public Race AfterWin(long now) => Levels < RaceLength ? this with { Levels = Levels + 1, LastWin = now } : this;

    public int Place(ResponderState state) => PlaceOf(0, Lanes(state));

    /// <summary>Whether the player has finished in a place that is paid.</summary>
    public bool IsWon(ResponderState state) => Levels == RaceLength && Place(state) <= PaidPlaces;

    /// <summary>Whether rivals have taken all those places.</summary>
    public bool IsLost(ResponderState state) => !IsWon(state) && Lanes(state).Count(lane => lane.Levels == RaceLength) >= PaidPlaces;

    public List<Dictionary<string, object?>> Rows(ResponderState state)
    {
        var lanes = Lanes(state);
        return [.. lanes.Select((lane, i) => new Dictionary<string, object?>(lane.Profile.Row("levelCount", lane.Levels))
        {
            ["infoIndex"] = i + 1,
            ["rank"] = PlaceOf(i, lanes),
        })];
    }

    /// <summary>By finish, then by levels, then by lane.</summary>
    static int PlaceOf(int lane, List<Lane> lanes) =>
        1 + Enumerable.Range(0, lanes.Count).OrderBy(i => (lanes[i].Finish, -lanes[i].Levels)).ToList().IndexOf(lane);

    /// <summary>The player's comes first.</summary>
    List<Lane> Lanes(ResponderState state)
    {
        var dice = state.DiceFor(Began);
        double[] days = [.. Days];
        dice.Shuffle(days);
        List<Lane> lanes = [new(state.Player, Levels, Levels == RaceLength ? LastWin : long.MaxValue)];
        foreach (var (i, rival) in Rival.Draw(dice, days.Select(need => 1 / need)).Index())
        {
            var needs = (long)(days[i] * dice.Range(0.9f, 1.1f) * TimeSpan.SecondsPerDay);
            var levels = rival.CountAt((double)(state.Now - Began) / needs, RaceLength);
            lanes.Add(new Lane(rival.Profile, levels, levels == RaceLength ? Began + needs : long.MaxValue));
        }

        return lanes;
    }

    readonly record struct Lane(Profile Profile, int Levels, long Finish);
}
