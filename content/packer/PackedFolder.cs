using System.Collections.Concurrent;
using System.Text;

namespace Zintaro.Content;

/// <summary>The folder of packed files and the list of what each was made from. One packer at a time has it.</summary>
sealed class PackedFolder : IDisposable
{
    /// <summary>Milliseconds between two tries.</summary>
    const int Patience = 100;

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
        var isUpToDate = old.Length > 0 && old.All(line => line.Split('\t') is [var name, _, var key, _, _] && key == product.Key && File.Exists(Full(name)));
        try
        {
            foreach (var line in isUpToDate ? old : Make(product))
            {
                var name = line.Split('\t')[0];
                if (!_now.TryAdd(name, line))
                    throw new FaultException(product.Source, 0, $"another source becomes {name} as well");
            }
        }
        catch (FaultException)
        {
            foreach (var line in old)
                _now.TryAdd(line.Split('\t')[0], line);
            throw;
        }
    }

    /// <summary>Writes the list and removes the files whose sources are gone.</summary>
    public void Finish()
    {
        var list = string.Concat(_now.OrderBy(file => file.Key, StringComparer.Ordinal).Select(file => file.Value + "\n"));
        if (!File.Exists(Full(ContentSources.ListName)) || File.ReadAllText(Full(ContentSources.ListName)) != list)
            Write(ContentSources.ListName, Encoding.UTF8.GetBytes(list));

        foreach (var path in Directory.EnumerateFiles(_path, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(_path, path).Replace('\\', '/');
            if (name != ContentSources.ListName && !_now.ContainsKey(name))
                File.Delete(path);
        }
    }

    public void Dispose() => _lock.Dispose();

    IEnumerable<string> Make(Product product)
    {
        foreach (var file in product.Make())
        {
            Write(file.Name, file.Bytes);
            yield return $"{file.Name}\t{product.Source}\t{product.Key}\t{file.Rows}\t{ContentGuard.Stamp(file.Bytes)}";
        }
    }

    string Full(string name) => Path.Combine(_path, name);

    /// <summary>Readers see the old file or the new one, never a part of either.</summary>
    void Write(string name, byte[] bytes)
    {
        var path = Full(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var beside = $"{path}.{Environment.CurrentManagedThreadId}.new";
        File.WriteAllBytes(beside, bytes);
        for (var tries = 50; ; tries--)
        {
            try
            {
                File.Move(beside, path, overwrite: true);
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
