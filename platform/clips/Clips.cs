using System.Collections.Frozen;

namespace Zintaro.Platform;

/// <summary>Finds clips by name: those that classes bring with them, and those in shipped files, which come first.</summary>
public sealed class Clips
{
    /// <summary>The folder of shipped clip files.</summary>
    public const string Folder = "clips";

    static readonly Lazy<FrozenDictionary<string, Clip>> Known = new(Collect);

    readonly World _world;
    readonly Dictionary<string, Clip> _read = [];
    readonly Dictionary<(string Family, string Name), string> _joinedNames = [];
    bool _loaded;

    internal Clips(World world) => _world = world;

    /// <summary>Whether there is such a clip; logs nothing.</summary>
    public bool Has(string name) => Peek(name) is not null;

    /// <summary>The clip of that name. A missing one gives null, and one line in the log.</summary>
    public Clip? Find(string name)
    {
        if (Peek(name) is { } found)
            return found;
        _world.Log.Missing("clip", name);
        return null;
    }

    /// <summary>The clip's length, or 0 when it is missing.</summary>
    public float Length(string name) => Peek(name)?.Length ?? 0;

    /// <summary>Reads the shipped files again. A fault is logged, and what was read before stays.</summary>
    public void Load()
    {
        _loaded = true;
        var folder = Path.Combine(_world.Files.ContentFolder, Folder);
        if (!Directory.Exists(folder))
            return;
        foreach (var file in new DirectoryInfo(folder).GetFiles().Select(file => file.Name).Order(StringComparer.Ordinal))
            Read(File.ReadAllText(_world.Files.ContentPath($"{Folder}/{file}")), file);
    }

    /// <summary>Takes the clips of a text in, in place of those with the same names.</summary>
    public void Read(string text, string source)
    {
        try
        {
            foreach (var clip in ClipReader.Read(text, source))
                _read[clip.Name] = clip;
        }
        catch (FormatException e)
        {
            _world.Log.Error(e.Message);
        }
    }

    internal Clip? Peek(string name)
    {
        if (!_loaded)
            Load();
        return _read.GetValueOrDefault(name) ?? Known.Value.GetValueOrDefault(name);
    }

    /// <summary>A family's own clip. The joined name is kept, for idle clips begin anew while nothing may be allocated.</summary>
    internal Clip? Peek(string family, string name)
    {
        if (!_joinedNames.TryGetValue((family, name), out var joined))
            _joinedNames[(family, name)] = joined = $"{family}/{name}";
        return Peek(joined);
    }

    static FrozenDictionary<string, Clip> Collect()
    {
        var found = new Dictionary<string, Clip>();
        foreach (var method in Marked.Methods(typeof(ClipsAttribute)))
            foreach (var clip in ClipReader.Read(method.CreateDelegate<Func<string>>()(), $"{method.DeclaringType}.{method.Name}"))
                if (!found.TryAdd(clip.Name, clip))
                    throw new InvalidOperationException($"Two clips have the name \"{clip.Name}\"; one is in {method.DeclaringType}.");
        return found.ToFrozenDictionary();
    }
}
