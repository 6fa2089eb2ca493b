using System.Collections.Concurrent;

namespace Zintaro.Content;

/// <summary>The folder of packed files and the list of what each was made from. One packer at a time has it.</summary>
sealed class PackedFolder : IDisposable
{
    const int Patience = 100; // milliseconds between two tries

    readonly string _path;
    readonly FileStream _lock;
    readonly Dictionary<string, string[]> _before = [];
    readonly ConcurrentDictionary<string, string> _now = new(StringComparer.Ordinal);

    public PackedFolder(string path)
    {
        _path = Directory.CreateDirectory(path).FullName;
        _lock = Claim(Path.TrimEndingDirectorySeparator(_path) + ".lock");

        var list = Path.Combine(_path, ContentSources.ListName);
        if (!File.Exists(list))
            return;
        foreach (var files in File.ReadLines(list).GroupBy(line => line.Split('\t')[1]))
            _before[files.Key] = [.. files];
    }

    /// <summary>Makes the files of a product unless they lie here already. A fault leaves the old ones.</summary>
    public void Take(Product product)
    {
        var old = _before.GetValueOrDefault(product.Source, []);
        if (old.Length > 0 && old.All(line => line.Split('\t') is [var name, _, var key, _] && key == product.Key && File.Exists(Full(name))))
        {
            Keep(old);
            return;
        }

        try
        {
            foreach (var file in product.Make())
            {
                Write(file.Name, file.Bytes);
                Keep($"{file.Name}\t{product.Source}\t{product.Key}\t{file.Rows}");
            }
        }
        catch (FaultException)
        {
            Keep(old);
            throw;
        }
    }

    /// <summary>Writes the list and removes the files whose sources are gone.</summary>
    public void Finish()
    {
        var list = string.Concat(_now.OrderBy(file => file.Key, StringComparer.Ordinal).Select(file => file.Value + "\n"));
        if (!File.Exists(Full(ContentSources.ListName)) || File.ReadAllText(Full(ContentSources.ListName)) != list)
            Write(ContentSources.ListName, System.Text.Encoding.UTF8.GetBytes(list));

        foreach (var path in Directory.EnumerateFiles(_path, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(_path, path).Replace('\\', '/');
            if (name != ContentSources.ListName && !_now.ContainsKey(name))
                File.Delete(path);
        }
    }

    public void Dispose() => _lock.Dispose();

    void Keep(params IEnumerable<string> lines)
    {
        foreach (var line in lines)
            _now[line.Split('\t')[0]] = line;
    }

    string Full(string name) => Path.Combine(_path, name);

    /// <summary>Readers see the old file or the new one, never a part of either.</summary>
    void Write(string name, byte[] bytes)
    {
        var path = Full(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path + ".new", bytes);
        for (var tries = 50; ; tries--)
        {
            try
            {
                File.Move(path + ".new", path, overwrite: true);
                return;
            }
            catch (Exception e) when (tries > 0 && e is IOException or UnauthorizedAccessException)
            {
                // Windows lets nobody replace a file that is being read.
                Thread.Sleep(Patience);
            }
        }
    }

    static FileStream Claim(string path)
    {
        while (true)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(path))
            {
                Thread.Sleep(Patience);
            }
        }
    }
}
