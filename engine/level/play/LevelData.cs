namespace VoZurovaRevevo.Triple;

/// <summary>The level in play: the ways of its pieces, its belts, teleporters and spawners.</summary>
public sealed partial class LevelData;
