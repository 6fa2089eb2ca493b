namespace VoZurovaRevevo.Triple;

/// <summary>Particles in an effect; each takes one of the pictures.</summary>
public sealed record EffectSparks(ParticleStyle Style, params string[] Pictures);
