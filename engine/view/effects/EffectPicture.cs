namespace VoZurovaRevevo.Triple;

/// <summary>A picture in an effect. The clip knows it by its name.</summary>
public sealed record EffectPicture(string Name, float Size = 1)
{
    public Color Color { get; init; } = Color.White;

    public Blend Blend { get; init; } = Blend.Additive;
}
