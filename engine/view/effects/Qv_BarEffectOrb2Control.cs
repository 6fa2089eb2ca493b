namespace VoZurovaRevevo.Triple;

/// <summary>The far end of a windmill's ray.</summary>
public sealed class Qv_BarEffectOrb2Control : Component
{
    /// <summary>Shows that the ray strikes a place, and lets what lies there glow. Both end by themselves.</summary>
    public void ShowEffect(float x, float y, string color)
    {
        QvGameEffect.Show("orbShooting", x, y, color: color);
        QvGameEffect.Show("orbShooting_TargetGlow", x, y, color: color);
    }
}
