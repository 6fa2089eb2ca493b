namespace VoZurovaRevevo.Triple;

/// <summary>Where a missile or a dart comes down, and what it found there when it was aimed.</summary>
/// <param name="endPosition">The point that it flies to; the hit goes to the cell.</param>
public sealed record FlightAim(int column, int row, Vector3 endPosition, TargetKind type = TargetKind.Jewel)
{
    /// <summary>The object aimed at; null for a bare cell.</summary>
    public SceneObject? target { get; init; }

    /// <summary>What a missile carries.</summary>
    public Missileinfo? missileInfo { get; init; }

    /// <summary>Whether the flight started on lawn.</summary>
    public bool IsLeavesSpread { get; init; }

    /// <summary>A part of the target, unless that has been destroyed since.</summary>
    public T? Target<T>() where T : Component => target?.Get<T>().Alive();
}
