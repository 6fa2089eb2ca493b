namespace VoZurovaRevevo.Client;

/// <summary>The player among computer players, best first.</summary>
sealed class Ranking
{
    public const int GroupSize = CrownGroupAwardConfMan.PlayersOfAGroup;

    const int Rivals = 99, RivalsInGroup = GroupSize - 1;

    /// <summary>The crowns that a beginner and an expert win in a week.</summary>
    const double FewestCrowns = 2, MostCrowns = 260;

    /// <summary>The skill of the best rival of a group: the first place there is within a keen player's reach.</summary>
    const double BestOfGroup = 0.75;

    /// <summary>The share of all stars that an expert has at first, and what a rival adds to its own in the long run.</summary>
    const double MostStars = 0.75, StarGrowth = 0.25, LeastGrowth = 20;

    /// <summary>After this time a rival has added half of that.</summary>
    const double HalfGrownAfter = 6 * ResponderState.WeekLength;

    readonly List<(Profile Profile, int Count)> _rows;

    /// <summary>A tie goes to the player, unless it is one at nothing.</summary>
    Ranking(IEnumerable<(Profile Profile, int Count)> rivals, Profile player, int count)
    {
        _rows = [.. rivals.OrderByDescending(rival => rival.Count)];
        Place = 1 + _rows.Count(rival => count == 0 || rival.Count > count);
        _rows.Insert(Place - 1, (player, count));
    }

    /// <summary>The player's, from 1.</summary>
    public int Place { get; }

    /// <summary>Stars are for good: these rivals stay from week to week, and gain ever more slowly.</summary>
    public static Ranking OfStars(ResponderState state)
    {
        var (all, age) = (3 * QvMapData.Instance.maxLevel, state.Now - state.Began);
        var rivals = Draw(new Rng(state.Seed)).Select(rival =>
        {
            var atFirst = 1 + all * MostStars * Math.Pow(rival.Skill, 3);
            var gained = rival.CountAt(age / (age + HalfGrownAfter), LeastGrowth + atFirst * StarGrowth);
            return (rival.Profile, Math.Min(all, (int)atFirst + gained));
        });
        return new Ranking(rivals, state.Player, state.Stars);
    }

    public static Ranking OfCrowns(ResponderState state) => OfCrowns(state, Rivals, state.ShareOfWeek);

    public static Ranking OfGroup(ResponderState state) => OfCrowns(state, RivalsInGroup, state.ShareOfWeek);

    public static Ranking OfGroupAtWeeksEnd(ResponderState state) => OfCrowns(state, RivalsInGroup, shareOfWeek: 1);

    public List<Dictionary<string, object?>> Rows(string countKey) => _rows.ConvertAll(row => row.Profile.Row(countKey, row.Count));

    /// <summary>Each week has its own rivals. The first of them are the group, so they stand in both lists with the same crowns.</summary>
    static Ranking OfCrowns(ResponderState state, int rivals, double shareOfWeek) => new(
        Draw(state.DiceFor(state.Week)).Take(rivals).Select(rival =>
            (rival.Profile, rival.CountAt(shareOfWeek, FewestCrowns + (MostCrowns - FewestCrowns) * rival.Skill * rival.Skill))),
        state.Player,
        state.Crowns);

    static List<Rival> Draw(Rng dice) =>
        Rival.Draw(dice, [.. Spread(dice, RivalsInGroup, BestOfGroup), .. Spread(dice, Rivals - RivalsInGroup, 1)]);

    /// <summary>One skill from each of as many equal ranges.</summary>
    static IEnumerable<double> Spread(Rng dice, int count, double best) =>
        Enumerable.Range(0, count).Select(i => best * (i + dice.Value) / count);
}
