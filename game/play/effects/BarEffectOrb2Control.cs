namespace VoZurovaRevevo.Triple;

/// <summary>Shows a windmill's ray striking a cell. A clip may ask for it.</summary>
public sealed class BarEffectOrb2Control : Component, IHearClips
{
    public int column { get; set; } = -1;

    public int row { get; set; } = -1;

    public void ShowEffect() => QvGameEffect.Show("orbShooting", column, row);

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == nameof(ShowEffect))
            ShowEffect();
    }
}
