namespace ZintaroTools.Campaign;

/// <summary>Judges candidates by playing them. It is asked last, about those that have passed every rule that needs no play.</summary>
public interface ISift
{
    /// <summary>
    /// The candidate to keep, or null to have others brought. The sift may change the amounts, the colours and the moves of its level.
    /// </summary>
    /// <param name="best">Up to three, the most promising first.</param>
    /// <param name="rebuild">Builds a changed recipe; null if that breaks a rule.</param>
    /// <param name="isPressed">Whether it has already refused the best that the place can have.</param>
    Candidate? Choose(Place place, IReadOnlyList<Candidate> best, Func<Recipe, Candidate?> rebuild, bool isPressed);
}
