namespace Zintaro.Qa;

/// <summary>Counts the living particles on its object and below it.</summary>
public sealed class ParticleCountApi : DebugPanel
{
    List<ParticleView> m_ParticleSystems = [];

    /// <summary>As an overlay it has nothing below it, and looks at all that comes and goes.</summary>
    public bool CountsWholeScene { get; set; }

    public int m_ParticleCount { get; private set; }

    protected override void OnStart() => m_ParticleSystems = Object.GetAllBelow<ParticleView>();

    protected override void OnStep() =>
        m_ParticleCount = (CountsWholeScene ? World.Scenes.FindAll<ParticleView>() : m_ParticleSystems).Sum(static system => system.Count);

    protected override void Draw(IDebugGui gui) => gui.Heading($"m_ParticleCount : {m_ParticleCount}");
}
