namespace VoZurovaRevevo.Triple;

/// <summary>What a spawner drops next.</summary>
/// <param name="useSpawnConfig">Whether it is as the level's file names it, and not of a drawn colour.</param>
public readonly record struct SpawnResult(N_ItemConfig? itemConfig, int iceShellLevel = 0, bool useSpawnConfig = true);
