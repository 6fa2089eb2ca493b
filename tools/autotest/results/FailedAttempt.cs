namespace ZintaroTools;

/// <summary>An attempt that has just failed; its board is still there.</summary>
/// <param name="Number">Counted from 1.</param>
public sealed record FailedAttempt(int Level, int Number, IReadOnlyList<(QvVector2Int From, QvVector2Int To)> Swaps);
