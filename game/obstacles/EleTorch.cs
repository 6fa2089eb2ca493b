namespace VoZurovaRevevo.Triple;

/// <summary>Sets fire to its neighbours.</summary>
public class EleTorch : EleCrate;
