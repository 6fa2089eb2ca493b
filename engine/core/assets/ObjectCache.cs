namespace VoZurovaRevevo.Core;

/// <summary>Keeps the first thing of each key.</summary>
public sealed class ObjectCache<T> where T : class
{
    readonly Dictionary<string, T> _cache = [];

    public T? Get(string k) => _cache.GetValueOrDefault(k);

    /// <summary>False, and nothing kept, without a key or a thing, or when the key has one.</summary>
    public bool Set(string k, T? t) => k.Length > 0 && t is not null && _cache.TryAdd(k, t);
}
