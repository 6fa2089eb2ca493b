namespace ZintaroTools.Campaign;

/// <summary>The levels that there are so far, with their ideas, beside the plan.</summary>
public sealed class Shelf(Plan plan)
{
    readonly LevelFacts?[] _levels = new LevelFacts[Plan.LastLevel + 1];
    readonly Dictionary<int, Idea> _ideas = [];

    public Plan Plan { get; } = plan;

    public IEnumerable<LevelFacts> Levels => _levels.OfType<LevelFacts>();

    public IReadOnlyDictionary<int, Idea> Ideas => _ideas;

    /// <summary>Null for a place that is open, or is none.</summary>
    public LevelFacts? this[int number] => number is >= 1 and <= Plan.LastLevel ? _levels[number] : null;

    public static Shelf Read(Plan plan, LevelStore store)
    {
        var (shelf, ideas) = (new Shelf(plan), Idea.ReadList(store.IdeasFile));
        foreach (var number in store.Numbers)
        {
            shelf.Put(new LevelFacts(store.Read(number)), ideas.GetValueOrDefault(number));
            LevelWorld.Sweep();
        }

        return shelf;
    }

    /// <summary>Takes a level as somebody else has saved it meanwhile.</summary>
    public void TakeFrom(LevelStore store, int number)
    {
        Remove(number);
        Put(new LevelFacts(store.Read(number)), Idea.ReadList(store.IdeasFile).GetValueOrDefault(number));
    }

    public void Put(LevelFacts level, Idea? idea)
    {
        _levels[level.Number] = level;
        if (idea is not null)
            _ideas[level.Number] = idea;
    }

    public void Remove(int number)
    {
        _levels[number] = null;
        _ideas.Remove(number);
    }

    /// <summary>Whether a level has an element; of an open place, whether the plan says that it will.</summary>
    public bool Holds(int number, Element element)
    {
        if (_levels[number] is { } level)
            return level.Kinds.Contains(element) || level.Elements.Contains(element);
        var place = Plan[number];
        return place.Needs.Concat(place.IsTall ? [Elements.Screens] : []).Any(need => need == element || need.Brings == element.Name);
    }

    /// <summary>The last level before a place that holds an element; the one before its first if there is none.</summary>
    public int LastBefore(int number, Element element)
    {
        var last = number - 1;
        while (last >= element.First && !Holds(last, element))
            last--;
        return last;
    }
}
