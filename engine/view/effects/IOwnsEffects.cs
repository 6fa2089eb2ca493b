namespace VoZurovaRevevo.Triple;

/// <summary>A component on an effect or above it that is told when the effect ends.</summary>
public interface IOwnsEffects
{
    void OnEffectDestroy(EffectManager effect);
}
