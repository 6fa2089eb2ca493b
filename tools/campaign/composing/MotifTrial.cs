namespace ZintaroTools.Campaign;

/// <summary>Builds what one motif gives: each element of each slot, on one outline after the other.</summary>
public sealed class MotifTrial
{
    const int TriesForAnElement = 8;

    /// <summary>A place at which all elements are known, and which asks for nothing.</summary>
    public static readonly Place Anywhere =
        new(Plan.LastLevel - 1, new Chapter(Plan.LastLevel / Chapter.Length, "", [], []), Stage.Free, []);

    readonly Rng _dice;
    readonly Drafter _drafter;

    /// <param name="only">An element that every board is to have.</param>
    public MotifTrial(Library library, Motif motif, int seed = 1, Element? only = null)
    {
        Motif = motif;
        _dice = new Rng(seed);
        _drafter = new Drafter(Anywhere with { IsFeast = motif.Tags.Contains(Motif.Tag.Feast) }, _dice, _ => 1);
        List<Layout> layouts = [.. library.LayoutsOf(motif)];
        _dice.Shuffle(layouts);
        if (layouts.Count == 0)
            return;

        Element[] always = only is null ? [] : [only];
        foreach (var layout in layouts)
            Try(layout, always);
        foreach (var element in motif.Leaders.SelectMany(slot => slot.Choices).Distinct()
            .Where(element => only is null && !element.OnlyServes))
            if (!Boards.Exists(board => board.Facts.Elements.Contains(element))
                && !Enumerable.Range(0, TriesForAnElement).Any(_ => Try(layouts[_dice.Range(0, layouts.Count)], [element])))
                Misfits.Add(element);
    }

    public Motif Motif { get; }

    /// <summary>The boards that passed all checks.</summary>
    public List<Candidate> Boards { get; } = [];

    /// <summary>The elements that its slots name, and that gave no board.</summary>
    public List<Element> Misfits { get; } = [];

    public Tally Refusals { get; } = new();

    public override string ToString() => $"{Motif}: boards on {Boards.DistinctBy(board => board.Recipe.Layout.Outline).Count()} outlines"
        + (Misfits.Count > 0 ? $"; NONE with {string.Join(", ", Misfits)}" : "");

    bool Try(Layout layout, Element[] needs)
    {
        LevelWorld.Sweep();
        var refusal = "its slots need more kinds of obstacle than a level may have";
        var turning = _dice.Chance(0.2) ? layout.Turnings[_dice.Range(0, layout.Turnings.Count)] : Turning.None;
        if (_drafter.Draft(layout, needs) is { } recipe && Candidate.Build(recipe with { Turning = turning }, out refusal) is { } board
            && (refusal = board.CheckFault()) is null)
        {
            Boards.Add(board);
            return true;
        }

        Refusals.Add(refusal);
        return false;
    }
}
