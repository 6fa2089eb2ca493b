namespace VoZurovaRevevo;

/// <summary>One cell of an element that covers several: where it lies from the anchor, and the catalogue id that fills it.</summary>
public readonly record struct FootprintCell(int Dx, int Dy, int Id);
