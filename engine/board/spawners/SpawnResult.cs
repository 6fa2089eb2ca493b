namespace VoZurovaRevevo.Triple;

/// <summary>What a spawner drops next.</summary>
public readonly record struct SpawnResult(N_ItemConfig? itemConfig, int iceShellLevel = 0);
