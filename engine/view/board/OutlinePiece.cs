namespace VoZurovaRevevo.Triple;

/// <summary>One piece of an outline: its template, and how it is turned and stretched there.</summary>
public readonly record struct OutlinePiece(string Template, int Turn = 0, float Width = 1, float Height = 1);
