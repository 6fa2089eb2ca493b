namespace Zintaro.Platform;

/// <summary>How an object and its children look while something happens, as data. Its length is its last key.</summary>
public sealed class Clip
{
    /// <summary>Stands in where a clip is missing: nothing moves, and whoever waits for its end does not wait.</summary>
    internal static readonly Clip None = new("", false, [], []);

    internal Clip(string name, bool loops, Track[] tracks, ClipCall[] calls)
    {
        Name = name;
        Loops = loops;
        Tracks = tracks;
        Calls = calls;
        foreach (var track in tracks)
            Length = Math.Max(Length, track.Length);
        foreach (var call in calls)
            Length = Math.Max(Length, call.At);
    }

    public string Name { get; }

    public bool Loops { get; }

    public float Length { get; }

    internal Track[] Tracks { get; }

    internal ClipCall[] Calls { get; }
}
