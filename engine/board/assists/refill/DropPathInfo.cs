namespace VoZurovaRevevo.Triple;

/// <summary>The way of a piece that is still to come, from where it enters the board to where it will rest.</summary>
/// <param name="pathKey">The key of the cell in which it ends.</param>
/// <param name="path">Its cells, the last of the way first.</param>
public sealed class DropPathInfo(int pathKey, List<QvVector2Int> path)
{
    public int pathKey { get; } = pathKey;

    public IReadOnlyList<QvVector2Int> path { get; } = path;

    /// <summary>The colour that the piece will have; NONE for any.</summary>
    public jewelColor color { get; set; } = jewelColor.NONE;

    /// <summary>The special piece that the new one will help to make.</summary>
    public powerUpType powerUpType { get; set; }

    /// <summary>Whether the piece has come in.</summary>
    public bool hadBeenCreated { get; set; }

    /// <summary>Whether the piece belongs to a planned match.</summary>
    public bool inMatch { get; set; }

    public bool CanMatch() => !hadBeenCreated && !inMatch;
}
