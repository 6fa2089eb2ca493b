namespace VoZurovaRevevo.Core;

/// <summary>Something to be asked for by key: a template, a picture, a sound.</summary>
public sealed record AssetInfo(string key, object? obj, int poolSize = 0, int preLoadCount = 0);
