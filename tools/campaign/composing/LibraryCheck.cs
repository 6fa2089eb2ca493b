namespace ZintaroTools.Campaign;

/// <summary>Finds what is wrong with the library, and what it lacks, without composing.</summary>
public static class LibraryCheck
{
    /// <summary>Two outlines that are more alike give levels that are too alike.</summary>
    const double MostAlike = 0.92;

    static readonly Motif Nothing = new(Entry.Split(SourceLine.Split("", "motif nothing\nsays Nothing.")).Single(), (_, _) => []);

    /// <summary>An outline with jewels only.</summary>
    public static N_LevelConfig Bare(Outline outline) => BoardBuilder.Build(new Recipe(
        MotifTrial.Anywhere, Layout.All(Nothing, outline).Single(), new Dictionary<char, Filling>(), GameDefine.FIVE_COLOR_JEWEL_LIST));

    public static IEnumerable<string> OfOutlines(Library library) =>
        from outline in library.Outlines
        let facts = new LevelFacts(Bare(outline))
        from fault in LevelCheck.Faults(facts.Level).Concat(BoardRules.Faults(facts))
            .Concat(BoardRules.FaultsOfComposed(facts, outline.Tags.Contains(Outline.Picture))).Take(1)
        select outline.Fault(fault).Message;

    public static IEnumerable<string> OfMotifs(IEnumerable<MotifTrial> trials) => trials.Where(trial => trial.Boards.Count == 0)
        .Select(trial => trial.Motif.Fault($"it gives no board: {trial.Refusals.Lines.FirstOrDefault("it fits on no outline")}").Message);

    /// <summary>No motif comes again soon, so the six after a first appearance need six motifs.</summary>
    public static IEnumerable<string> Lacks(Library library, Plan plan)
    {
        var seating = new Seating(library);
        foreach (var stretch in plan.Places.Where(place => place.IsTeaching && !LevelStore.Sources.Has(place.Number))
            .GroupBy(place => place.Subjects[0]))
        {
            LevelWorld.Sweep();
            var open = stretch.Except(seating.Seat(stretch, (_, _) => true).Values).CountBy(place => place.Describe()).ToList();
            if (open.Count > 0)
                yield return $"lacks motifs for {string.Join("; ", open.Select(lack => $"{lack.Value} x {lack.Key}"))}";
        }

        var bare = library.Outlines.ConvertAll(outline => (Outline: outline, Facts: new LevelFacts(Bare(outline))));
        foreach (var (i, one) in bare.Index())
            foreach (var other in bare.Take(i).Where(other => other.Facts.HasOtherFlow == one.Facts.HasOtherFlow))
                if (one.Facts.SimilarityTo(other.Facts) is > MostAlike and var alike)
                    yield return $"the outlines {one.Outline} and {other.Outline} are nearly one: {alike:0.00}";
    }
}
