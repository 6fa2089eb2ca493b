namespace ZintaroTools.Campaign;

/// <summary>All that is chosen for a level. The same recipe gives the same board.</summary>
/// <param name="Fillings">By the letters of the slots; an empty slot has none.</param>
/// <param name="Colours">The colours that fall. Slots take them from the first on, targets from the last.</param>
public sealed record Recipe(Place Place, Layout Layout, IReadOnlyDictionary<char, Filling> Fillings, IReadOnlyList<jewelColor> Colours)
{
    public Turning Turning { get; init; }

    /// <summary>Whether it asks for a colour besides, so that its targets are not those of its neighbour.</summary>
    public bool AsksForColour { get; init; }

    /// <summary>Settles the small choices, such as the specials of a feast.</summary>
    public int Flavour { get; init; }

    public Idea Idea => new(
        Layout.Motif.Name,
        Layout.Outline.Name,
        string.Join(", ", Fillings.Values.Select(filling => filling.Element.Name).Distinct().Order(StringComparer.Ordinal)),
        Layout.Motif.Sentence(letter => Fillings.GetValueOrDefault(letter)?.Element));
}
