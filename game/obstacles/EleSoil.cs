namespace VoZurovaRevevo.Triple;

/// <summary>Breaks together with its group.</summary>
public class EleSoil : EleCrate;
