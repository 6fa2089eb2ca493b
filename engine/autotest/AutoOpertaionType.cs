namespace VoZurovaRevevo.Triple;

/// <summary>What <see cref="GameManager.AutoOperationSwip"/> does with two cells.</summary>
public enum AutoOpertaionType { move = 0 }
