namespace ZintaroTools.Campaign;

/// <summary>What the plan asks of a level because of where it stands, without a look at the others.</summary>
public static class PlaceRules
{
    /// <summary>What may come before its first level: level 39 lives on the lily pads that fall in.</summary>
    static readonly (int Level, Element Element)[] Early = [(39, Elements.Spawner)];

    public static IEnumerable<string> Faults(Place place, LevelFacts facts)
    {
        foreach (var early in facts.Elements.Where(element => element.First > place.Number))
            if (!Early.Contains((place.Number, early)))
                yield return $"{early} appears before level {early.First}";
        if (facts.Obstacles.Count() > place.MostObstacles)
            yield return $"it has more than {place.MostObstacles} kinds of obstacle";
        foreach (var fault in OfTeaching(place, facts))
            yield return fault;
    }

    /// <summary>Teach, practise, combine.</summary>
    public static IEnumerable<string> OfTeaching(Place place, LevelFacts facts)
    {
        foreach (var missing in place.Needs.Except(facts.Kinds))
            yield return $"it lacks {missing}";
        var others = place.Others(facts.Obstacles).Count();
        // A cirrus needs something to lie on, and a lesson may lean on one known thing.
        if (place.Stage is Stage.Lesson or Stage.FirstAppearance or Stage.Practice && others > 1)
            yield return "the new element has more than one other obstacle beside it";
        var hasOlder = place.Others(Elements.All.Where(element => element.IsObstacle && element.First < place.Number)).Any();
        if (place.Stage == Stage.Combination && hasOlder && others != 1)
            yield return "the new element does not meet exactly one older obstacle";
    }
}
