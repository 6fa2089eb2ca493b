using Tree = System.Collections.Generic.Dictionary<string, object?>;

/// <summary>Stands in for the cloud's database: one file of JSON in the player's folder. A path leads through the tree in that file, never to another file.</summary>
public sealed class LocalCloudDatabase(World world) : ICloudDatabase
{
    public const string FileName = "cloud.json";

    bool _hasFailed;

    /// <summary>Null while the file can't be read: then reads fail, and nothing is written over it.</summary>
    Tree? Root => field ??= Load();

    string FilePath => Path.Combine(world.Files.DataFolder, FileName);

    public void SetValue(string path, object value) => Put(path, value);

    public void SetTree(string path, string json) => Put(path, ServerJson.Read(json));

    public void GetTree(string path, Action<string?> done, Action failed) => world.Threads.Post(() =>
    {
        if (Root is not { } root)
        {
            failed();
            return;
        }

        var found = path.Split('/').Aggregate<string, object?>(root, static (node, name) => (node as Tree)?.GetValueOrDefault(name));
        done(found is null ? null : JsonText.Write(found));
    });

    /// <summary>Makes one where there is none.</summary>
    static Tree Branch(Tree node, string name) => node.GetValueOrDefault(name) as Tree ?? (Tree)(node[name] = new Tree());

    void Put(string path, object? value)
    {
        if (Root is not { } node)
            return;
        var names = path.Split('/');
        foreach (var name in names[..^1])
            node = Branch(node, name);
        if (Equals(node.GetValueOrDefault(names[^1]), value))
            return;
        node[names[^1]] = value;
        if (world.Files.Lasting)
            Try(Store);
    }

    Tree? Load()
    {
        Tree? root = null;
        var isStored = world.Files.Lasting && File.Exists(FilePath);
        Try(() => root = isStored ? ServerJson.ReadObject(File.ReadAllText(FilePath)) ?? SetAside() : []);
        return root;
    }

    Tree SetAside()
    {
        var aside = Files.PlaceToKeep(FilePath, ".damaged");
        File.Move(FilePath, aside, overwrite: true);
        world.Log.Warning($"{FileName} is damaged. The cloud begins empty, and the file is kept as {Path.GetFileName(aside)}.");
        return [];
    }

    /// <summary>By way of another file, so that it is never found half written.</summary>
    void Store()
    {
        File.WriteAllText(FilePath + ".new", JsonText.Write(Root));
        File.Move(FilePath + ".new", FilePath, overwrite: true);
    }

    void Try(Action useFile)
    {
        try
        {
            useFile();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            if (!_hasFailed)
                world.Log.Warning($"{FileName} can't be used: {e.Message}");
            _hasFailed = true;
        }
    }
}
