namespace VoZurovaRevevo.Triple;

/// <summary>Where a missile or a dart comes down, and what it found there when it was aimed.</summary>
/// <param name="endPosition">The point that it flies to; the hit goes to the cell.</param>
public sealed record FlightAim(int column, int row, Vector3 endPosition, TargetKind type = TargetKind.Jewel)
{
    readonly int? _life;

    /// <summary>The object aimed at; null for a bare cell.</summary>
    public SceneObject? target
    {
        get;
        init
        {
            field = value;
            _life = value?.Get<Qv_Jewel>()?.TimesUsed;
        }
    }

    /// <summary>The piece aimed at, unless it broke since: then it may be back as another one.</summary>
    public Qv_Jewel? Piece => Target<Qv_Jewel>() is { } piece && piece.TimesUsed == _life ? piece : null;

    /// <summary>What a missile carries.</summary>
    public Missileinfo? missileInfo { get; init; }

    /// <summary>Whether the flight started on lawn.</summary>
    public bool IsLeavesSpread { get; init; }

    /// <summary>A part of the target, unless that has been destroyed since.</summary>
    public T? Target<T>() where T : Component => target?.Get<T>().Alive();
}
