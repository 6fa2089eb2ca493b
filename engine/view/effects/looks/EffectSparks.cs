namespace VoZurovaRevevo.Triple;

/// <summary>Particles in an effect; each takes one of the pictures. A clip that hides and shows them lets them burst again.</summary>
public sealed record EffectSparks(string Name, ParticleStyle Style, params string[] Pictures) : EffectPart(Name)
{
    internal override View Furnish(SceneObject part) => part.Add<ParticleView>(view =>
        view.Style = Style with { Sprites = [.. Pictures.Select(static name => PictureNames.Find(JewelTones.Name(name, GameEnum.jewelColor.blue))).OfType<Sprite>()] });
}
