namespace VoZurovaRevevo.Triple;

/// <summary>Sewage under a piece, which a match clears.</summary>
public sealed class EleSewage : Component;
