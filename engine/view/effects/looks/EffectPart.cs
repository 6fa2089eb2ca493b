namespace VoZurovaRevevo.Triple;

/// <summary>Something that is seen in an effect. Clips know it by its name.</summary>
public abstract record EffectPart(string Name)
{
    public Color Color { get; init; } = Color.White;

    public Vector2 Place { get; init; }

    /// <summary>Whether it takes the colour of the jewel that the effect belongs to.</summary>
    public bool TakesColor { get; init; }

    internal abstract View Furnish(SceneObject part);
}
