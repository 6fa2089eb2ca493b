namespace VoZurovaRevevo.Triple;

/// <summary>One level in the editor's list.</summary>
public sealed record N_LevelInfo(int id, N_LevelConfig? config);
