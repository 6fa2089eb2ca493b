namespace ZintaroTools.Campaign;

/// <summary>Judges candidates by playing them. It is asked last, about those that have passed every rule that needs no play.</summary>
public interface ISift
{
    /// <summary>
    /// The one to keep, or null to have others brought. It may change the amounts, the colours and the moves of that one's level.
    /// </summary>
    /// <param name="best">Up to three, the most promising first.</param>
    Candidate? Choose(Place place, IReadOnlyList<Candidate> best);
}
