namespace VoZurovaRevevo.Triple;

/// <summary>A component that is told when an effect touches its object, or one below it.</summary>
public interface IFeelsEffects
{
    void OnEffectTrigger(TriggerParams touch);
}
