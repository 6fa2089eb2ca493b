namespace VoZurovaRevevo.Triple;

/// <summary>Begins the particles of another object anew, each time its own becomes active.</summary>
public sealed class ParticlesSystemReset : Component
{
    public ParticleView? ps { get; set; }

    protected override void OnEnabled()
    {
        ps?.Clear();
        ps?.Play();
    }
}
