namespace VoZurovaRevevo.Triple;

/// <summary>What the program tells the engine about itself.</summary>
public sealed record EngineSetting(string projectId = "", bool isQA = false);
