using System.Collections.Frozen;
using System.Reflection;

namespace Zintaro.Platform;

/// <summary>Finds templates by their key.</summary>
public sealed class Templates
{
    static readonly Lazy<FrozenDictionary<string, Template>> Known = new(Collect);

    readonly Log _log;

    internal Templates(Log log) => _log = log;

    /// <summary>All keys, for whoever checks the names in data.</summary>
    public static IReadOnlyList<string> Keys => Known.Value.Keys;

    /// <summary>Whether there is such a template; logs nothing.</summary>
    public bool Has(string key) => Known.Value.ContainsKey(key);

    /// <summary>The template of that key or path. A missing one gives null, and one line in the log.</summary>
    public Template? Find(string key)
    {
        if (Known.Value.TryGetValue(key, out var found))
            return found;
        _log.Missing("template", key);
        return null;
    }

    static FrozenDictionary<string, Template> Collect()
    {
        var found = new Dictionary<string, Template>();
        foreach (var method in Marked.Methods(typeof(TemplateAttribute)))
            foreach (var mark in method.GetCustomAttributes<TemplateAttribute>())
                if (!found.TryAdd(mark.Key, new Template(mark.Key[(mark.Key.LastIndexOf('/') + 1)..], Furnishing(method, mark.Key))))
                    throw new InvalidOperationException($"Two templates have the key \"{mark.Key}\"; one is {method.DeclaringType}.{method.Name}.");
        return found.ToFrozenDictionary();
    }

    static Action<SceneObject> Furnishing(MethodInfo method, string key)
    {
        if (method.GetParameters().Length == 1)
            return method.CreateDelegate<Action<SceneObject>>();
        var furnish = method.CreateDelegate<Action<SceneObject, string>>();
        return made => furnish(made, key);
    }
}
