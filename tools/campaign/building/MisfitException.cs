namespace ZintaroTools.Campaign;

/// <summary>An element can't lie where a motif wants it.</summary>
public sealed class MisfitException(string message) : Exception(message);
