namespace VoZurovaRevevo.Triple;

/// <summary>What two special pieces do together, in either order.</summary>
/// <param name="SlidesOnto">Whether the moved piece goes onto the other, and they don't change places first.</param>
/// <param name="Handler">Plays it out for the moved piece and its partner; it also counts the move.</param>
public sealed record Combination(powerUpType One, powerUpType Other, bool SlidesOnto, Func<Qv_Jewel, Qv_Jewel, IEnumerator<Wait>> Handler);
