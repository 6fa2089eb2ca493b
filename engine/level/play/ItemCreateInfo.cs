namespace VoZurovaRevevo.Triple;

/// <summary>An element that a cell starts with, and the first extra value of its layer.</summary>
public readonly record struct ItemCreateInfo(N_ItemConfig itemConfig, int dynameicV1);
