namespace VoZurovaRevevo.Triple;

/// <summary>The moves of a level at each difficulty.</summary>
public readonly record struct LoopLevelMoveInfo(int easyMove, int normalMove, int hardMove);
