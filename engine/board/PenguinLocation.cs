namespace VoZurovaRevevo.Triple;

/// <summary>Which penguin lies under a cell: its own cell, and whether there is one (1).</summary>
public readonly record struct PenguinLocation(int column, int row, int isSet);
