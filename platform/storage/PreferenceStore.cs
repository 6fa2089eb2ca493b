using System.Buffers.Binary;

namespace Zintaro.Platform;

/// <summary>Keeps the player's values in two files that say the same, so that the loss of one costs nothing.</summary>
/// <remarks>
/// A file begins with all values; each save adds what it changed, which takes some microseconds. A program that is killed
/// while it writes leaves a last record that is not whole; the state before it counts.
/// </remarks>
sealed class PreferenceStore : IDisposable
{
    /// <summary>Files shorter than this are never written anew to save room.</summary>
    const long LeastToShorten = 1 << 16;

    static readonly TimeSpan FlushEvery = TimeSpan.FromSeconds(1);

    readonly Log _log;
    readonly Journal[] _twins;
    readonly MemoryStream _record = new();
    readonly BinaryWriter _writer;
    FileStream? _lock;
    long _number;
    long _longest = LeastToShorten;
    int _flushing;

    /// <summary>Whether the next save has to write all values and not only the changed ones.</summary>
    bool _writesAll = true;

    public PreferenceStore(string folder, Log log)
    {
        _log = log;
        _writer = new BinaryWriter(_record);
        _twins = [new Journal(Path.Combine(folder, "preferences.1")), new Journal(Path.Combine(folder, "preferences.2"))];
        try
        {
            Directory.CreateDirectory(folder);
            _lock = new FileStream(Path.Combine(folder, "preferences.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            log.Error($"Nothing will be saved: another running game uses the folder, or it can't be written. {e.Message}");
        }
    }

    /// <summary>The last saved state that is sound.</summary>
    public Dictionary<string, StoredValue> Load()
    {
        var values = new Dictionary<string, StoredValue>();
        try
        {
            Load(values);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // What can't be read now may be whole, so nothing may replace it.
            _lock?.Dispose();
            _lock = null;
            _log.Error($"The player's values can't be read, and nothing will be saved. {e.Message}");
        }

        return values;
    }

    /// <summary>Writes what has changed; false when that failed and has to be tried again.</summary>
    public bool Save(Dictionary<string, StoredValue> values, HashSet<string> changed, bool allDeleted)
    {
        if (_lock is null)
            return true;
        _number++;
        try
        {
            if (_writesAll || _twins[0].Length > _longest)
                WriteAll(values);
            else
                WriteChanges(values, changed, allDeleted);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            _writesAll = true;
            _log.Error($"The player's values could not be saved; the next save tries again. {e.Message}");
            return false;
        }
    }

    public void Dispose()
    {
        foreach (var twin in _twins)
        {
            if (_flushing != 0)
                twin.Flush();
            twin.Dispose();
        }

        _lock?.Dispose();
    }

    void Load(Dictionary<string, StoredValue> values)
    {
        var readings = _twins.Select(twin => Journal.Read(twin.Path)).ToArray();
        var numbers = readings.Select(r => r is { Records: [.., var last] } ? BinaryPrimitives.ReadInt64LittleEndian(last.Span) : 0).ToArray();
        _number = numbers.Max();
        if (_number > 0)
            foreach (var record in readings[Array.IndexOf(numbers, _number)]!.Value.Records)
                Apply(record, values);
        if (_lock is null)
            return;

        for (var i = 0; i < _twins.Length; i++)
            if (readings[i] is { IsSound: false })
                SetAside(_twins[i].Path);
        if (readings.All(r => r is { IsSound: true }) && numbers[0] == numbers[1])
        {
            foreach (var twin in _twins)
                twin.Open();
            _writesAll = false;
        }
        else if (_number > 0)
        {
            Save(values, [], allDeleted: false);
        }
    }

    void WriteAll(Dictionary<string, StoredValue> values)
    {
        Begin();
        foreach (var (key, value) in values)
            value.Write(_writer, key);
        foreach (var twin in _twins)
            twin.Rewrite(Record);
        _longest = LeastToShorten + 2 * _twins[0].Length;
        _writesAll = false;
    }

    void WriteChanges(Dictionary<string, StoredValue> values, HashSet<string> changed, bool allDeleted)
    {
        Begin();
        if (allDeleted)
            new StoredValue(StoredKind.AllDeleted).Write(_writer, "");
        foreach (var key in changed)
            values.GetValueOrDefault(key, new StoredValue(StoredKind.Deleted)).Write(_writer, key);
        foreach (var twin in _twins)
            twin.Append(Record);
        FlushSoon();
    }

    void Begin()
    {
        _record.SetLength(0);
        _writer.Write(_number);
    }

    ReadOnlySpan<byte> Record => _record.GetBuffer().AsSpan(0, (int)_record.Length);

    /// <summary>What was written survives the program at once, and a power cut a second later: waiting for the disk takes too long for a frame.</summary>
    void FlushSoon()
    {
        if (Interlocked.Exchange(ref _flushing, 1) == 1)
            return;
        Task.Delay(FlushEvery).ContinueWith(_ =>
        {
            Volatile.Write(ref _flushing, 0);
            foreach (var twin in _twins)
                twin.Flush();
        });
    }

    void SetAside(string path)
    {
        var aside = path + ".damaged";
        _log.Error($"{path} is damaged. The last sound state is used, and the file is kept as {Path.GetFileName(aside)}.");
        File.Copy(path, aside, overwrite: true);
    }

    static void Apply(ReadOnlyMemory<byte> record, Dictionary<string, StoredValue> values)
    {
        using var reader = new BinaryReader(new MemoryStream(record.ToArray()));
        reader.ReadInt64();
        while (reader.BaseStream.Position < reader.BaseStream.Length)
        {
            var (key, value) = StoredValue.Read(reader);
            if (value.Kind == StoredKind.AllDeleted)
                values.Clear();
            else if (value.Kind == StoredKind.Deleted)
                values.Remove(key);
            else
                values[key] = value;
        }
    }
}
