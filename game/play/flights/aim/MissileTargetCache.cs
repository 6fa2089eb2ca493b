namespace VoZurovaRevevo.Triple;

/// <summary>The candidates of the last scan, so that missiles that start together share one, and each takes another candidate.</summary>
sealed class MissileTargetCache
{
    /// <summary>The seconds for which a scan holds.</summary>
    const double refresh_time = 0.1;

    public List<SceneObject> golist_CACHE { get; set; } = [];

    /// <summary>Whether the scan was for a missile that spreads lawn.</summary>
    public bool MissileisLeavesSpread { get; set; }

    public double lastrecordtime { get; set; }

    public bool IsStale(bool isLeavesSpread, double now) => golist_CACHE.Count == 0 || isLeavesSpread != MissileisLeavesSpread || now - lastrecordtime > refresh_time;
}
