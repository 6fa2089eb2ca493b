namespace VoZurovaRevevo.Triple;

/// <summary>Shows one of several kinds of litter, so that a field of soil does not look tiled.</summary>
public sealed class SoilRockDisplay : Component
{
    public SceneObject[] rockets { get; set; } = [];

    protected override void OnEnabled()
    {
        var shown = World.Sparkle.Range(0, rockets.Length);
        for (var i = 0; i < rockets.Length; i++)
            rockets[i].Active = i == shown;
    }
}
