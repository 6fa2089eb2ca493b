namespace Zintaro.Platform;

/// <summary>A number that chance picks between two bounds.</summary>
public readonly record struct Spread(float From, float To)
{
    public static implicit operator Spread(float value) => new(value, value);

    public static implicit operator Spread((float From, float To) bounds) => new(bounds.From, bounds.To);

    public float Pick(Rng random) => From == To ? From : random.Range(From, To);
}
