namespace VoZurovaRevevo.Triple;

/// <summary>A cell on the way of a falling piece.</summary>
public readonly record struct Coordination(int column, int row);
