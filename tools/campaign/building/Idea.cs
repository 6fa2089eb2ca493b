namespace ZintaroTools.Campaign;

/// <summary>What the list of ideas notes of a composed level.</summary>
public sealed record Idea(string Motif, string Outline, string Elements, string Sentence);
