namespace Zintaro.Lives;

/// <summary>The last things that happened in a life.</summary>
sealed class Diary(Computer computer)
{
    const int Kept = 40;

    readonly Queue<string> _last = [];

    /// <summary>Hears every line.</summary>
    public Action<string>? Reader { get; init; }

    public void Note(string deed)
    {
        var line = $"{computer.Now:MM-dd HH:mm:ss} {computer.Seconds,7:0.00}  {deed}";
        Reader?.Invoke(line);
        _last.Enqueue(line);
        if (_last.Count > Kept)
            _last.Dequeue();
    }

    public override string ToString() => string.Join('\n', _last);
}
