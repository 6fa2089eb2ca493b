namespace ZintaroTools.Campaign;

/// <summary>Finds what is wrong with the library, and what it lacks, without composing.</summary>
public static class LibraryCheck
{
    /// <summary>Two outlines that are more alike give levels that are too alike.</summary>
    const double MostAlike = 0.92;

    static readonly Motif Nothing = new(Entry.Split(SourceLine.Split("", "motif nothing\nsays Nothing.")).Single(), (_, _) => []);

    /// <summary>An outline with jewels only.</summary>
    public static N_LevelConfig Bare(Outline outline) => BoardBuilder.Build(new Recipe(
        new Place(Plan.LastLevel - 1, new Chapter(Plan.LastLevel / Chapter.Length, "", [], []), Stage.Free, []),
        Layout.All(Nothing, outline).Single(), new Dictionary<char, Filling>(), GameDefine.FIVE_COLOR_JEWEL_LIST));

    public static IEnumerable<string> OfOutlines(Library library) =>
        from outline in library.Outlines
        let facts = new LevelFacts(Bare(outline))
        from fault in LevelCheck.Faults(facts.Level).Concat(BoardRules.Faults(facts))
            .Concat(BoardRules.FaultsOfComposed(facts, outline.Tags.Contains(Outline.Picture))).Take(1)
        select outline.Fault(fault).Message;

    public static IEnumerable<string> OfMotifs(IEnumerable<MotifTrial> trials) => trials.Where(trial => trial.Boards.Count == 0)
        .Select(trial => trial.Motif.Fault($"it gives no board: {trial.Refusals.Lines.FirstOrDefault("it fits on no outline")}").Message);

    /// <summary>No motif comes twice in twenty levels, so the eight after a first appearance need eight motifs.</summary>
    public static IEnumerable<string> Lacks(Library library, Plan plan)
    {
        foreach (var stretch in plan.Places.Where(place => place.Stage is Stage.Practice or Stage.Combination).GroupBy(place => place.Subjects[0]))
        {
            var motifs = stretch.ToDictionary(place => place, place => library.Motifs.FindAll(motif => Suits(library, motif, place)));
            var holders = new Dictionary<Motif, Place>();
            var open = stretch.Where(place => !Seat(place, [])).ToList();
            if (open.Count > 0)
                yield return $"lacks {open.Count} motifs for {stretch.Key}: {string.Join("; ", open.CountBy(Lack).Select(it => $"{it.Value} x {it.Key}"))}";

            // Another place gives way if it can have a different motif.
            bool Seat(Place place, HashSet<Motif> asked) =>
                motifs[place].Find(motif => asked.Add(motif) && (!holders.TryGetValue(motif, out var holder) || Seat(holder, asked))) is { } free
                && (holders[free] = place) is not null;
        }

        var bare = library.Outlines.ConvertAll(outline => (Outline: outline, Facts: new LevelFacts(Bare(outline))));
        foreach (var (i, one) in bare.Index())
            foreach (var other in bare.Take(i).Where(other => other.Facts.HasOtherFlow == one.Facts.HasOtherFlow))
                if (one.Facts.SimilarityTo(other.Facts) is > MostAlike and var alike)
                    yield return $"the outlines {one.Outline} and {other.Outline} are nearly one: {alike:0.00}";
    }

    public static string Describe(Place place) => string.Join(", ", ((string?[])
    [
        place.Needs.Count > 0 ? string.Join(" and ", place.Needs) : "anything",
        place.Stage == Stage.Practice ? "alone" : place.Stage == Stage.Combination ? "with one older obstacle" : null,
        place.IsTall ? "on two screens" : null,
        place.IsFeast ? "as a feast" : null,
        place.HasOtherFlow ? "with another flow" : null,
    ]).OfType<string>());

    static string Lack(Place place) => Describe(place with { HasOtherFlow = false, IsFeast = false });

    static bool Suits(Library library, Motif motif, Place place)
    {
        const int tries = 12;
        if (!place.Needs.All(need => Drafter.CanHold(motif, need)) || (motif.Tags.Contains(Motif.Tag.Feast) && !place.IsFeast))
            return false;
        Workbench.Sweep();
        var dice = new Rng(place.Number);
        var drafter = new Drafter(place, dice, _ => 1) { MostOthers = 1, Richness = place.Stage == Stage.Practice ? 0.3 : 0.7 };
        var layouts = library.LayoutsOf(motif).FindAll(layout => layout.Outline.IsTall == place.IsTall);
        return layouts.Count > 0 && Enumerable.Range(0, tries).Any(_ => drafter.Draft(layouts[dice.Range(0, layouts.Count)], place.Needs) is { } recipe
            && Candidate.Build(recipe, out var _) is { } board && !PlaceRules.OfTeaching(place, board.Facts).Any());
    }
}
