namespace ZintaroTools.Campaign;

/// <summary>What fills a slot.</summary>
/// <param name="Strength">From 1.</param>
public sealed record Filling(Element Element, int Strength, jewelColor Colour);
