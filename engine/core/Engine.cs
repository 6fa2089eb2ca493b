namespace VoZurovaRevevo.Core;

/// <summary>The root of the engine: its tunables, which it reads when it is first asked for.</summary>
public sealed class Engine : Singleton<Engine>
{
    public Engine() => engineConfig.Init();

    public EngineConfig engineConfig { get; } = new();
}
