namespace VoZurovaRevevo.Triple;

/// <summary>Knows the torches and their switches.</summary>
public sealed class TorchHandle : Singleton<TorchHandle>
{
    public List<EleTorch> torches { get; } = [];
    public List<EleTorchSwitch> torchSwitches { get; } = [];

    public void AddTorch(Block block)
    {
    }

    public void AddTorchSwitch(Block block)
    {
    }

    public void InitSwitchTarget()
    {
    }
}
