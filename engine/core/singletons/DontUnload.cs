namespace VoZurovaRevevo.Core;

/// <summary>Keeps its object across scenes.</summary>
public sealed class DontUnload : Component
{
    protected override void OnStart() => Object.Survives = true;
}
