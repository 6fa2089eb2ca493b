namespace ZintaroTools.Campaign;

/// <summary>Shares the motifs out among the levels after a first appearance, each of which needs another.</summary>
public sealed class Seating(Library library)
{
    const int Tries = 12;

    readonly Dictionary<(Motif, int), bool> _suits = [];

    /// <summary>Gives as many of the places as can be a motif of their own.</summary>
    public Dictionary<Motif, Place> Seat(IEnumerable<Place> places, Func<Motif, Place, bool> isFree)
    {
        var holders = new Dictionary<Motif, Place>();
        foreach (var place in places)
            TrySeat(place, []);
        return holders;

        bool TrySeat(Place place, HashSet<Motif> asked)
        {
            // Another place gives way if it can have a different motif.
            var motif = library.Motifs.OrderBy(holders.ContainsKey).Where(it => Suits(it, place) && isFree(it, place))
                .FirstOrDefault(it => asked.Add(it) && (!holders.TryGetValue(it, out var holder) || TrySeat(holder, asked)));
            if (motif is not null)
                holders[motif] = place;
            return motif is not null;
        }
    }

    /// <summary>The motifs without which one of the places would stay empty.</summary>
    public HashSet<Motif> Indispensable(IReadOnlyList<Place> places, Func<Motif, Place, bool> isFree)
    {
        var seated = Seat(places, isFree);
        return [.. seated.Keys.Where(motif => Seat(places, (other, place) => other != motif && isFree(other, place)).Count < seated.Count)];
    }

    bool Suits(Motif motif, Place place)
    {
        if (!_suits.TryGetValue((motif, place.Number), out var suits))
            _suits[(motif, place.Number)] = suits = place.Needs.All(need => Drafter.CanHold(motif, need)) && GivesBoard(motif, place);
        return suits;
    }

    bool GivesBoard(Motif motif, Place place)
    {
        var dice = new Rng(place.Number);
        var drafter = new Drafter(place, dice, _ => 1);
        var layouts = library.LayoutsOf(motif).FindAll(layout => layout.Suits(place));
        return layouts.Count > 0 && Enumerable.Range(0, Tries)
            .Select(_ => drafter.Draft(layouts[dice.Range(0, layouts.Count)], place.Needs)).OfType<Recipe>()
            .Select(recipe => Candidate.Build(recipe, out _)).OfType<Candidate>()
            .Any(board => !PlaceRules.OfTeaching(place, board.Facts).Any() && board.CheckFault() is null);
    }
}
