namespace VoZurovaRevevo.Triple;

/// <summary>Has a petal of each colour.</summary>
public class EleFlower : EleCrate;
