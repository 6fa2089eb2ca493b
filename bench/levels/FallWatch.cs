namespace Zintaro.Bench;

/// <summary>Counts what makes a quick fall look bad, in steps of one falling piece.</summary>
sealed class FallWatch
{
    /// <summary>Two pieces whose middles are closer than this, in cells, are seen to cover each other.</summary>
    const float TooClose = 0.7f;

    readonly Dictionary<Qv_Jewel, (Vector3 Place, float Way, float WayBefore)> _seen = [];

    public int Steps { get; private set; }

    /// <summary>Steps in which a piece came less than half as far as in the one before and the one after.</summary>
    public int Stumbles { get; private set; }

    public int Overlaps { get; private set; }

    public void Look()
    {
        var pieces = PoolManager.Instance.GetJewels().FindAll(static piece => piece is { IsActive: true, isdestroyed: false, inMatch: false, swiping: false });
        foreach (var piece in pieces)
        {
            if (piece.IsLanded)
            {
                _seen.Remove(piece);
                continue;
            }

            var place = piece.Position;
            var last = _seen.GetValueOrDefault(piece, (Place: place, Way: 0, WayBefore: 0));
            var way = Vector3.Distance(place, last.Place);
            _seen[piece] = (place, way, last.Way);
            Steps++;
            if (last.Way < Math.Min(way, last.WayBefore) / 2)
                Stumbles++;
            if (pieces.Exists(other => other != piece && Vector3.Distance(other.Position, place) < TooClose))
                Overlaps++;
        }
    }
}
