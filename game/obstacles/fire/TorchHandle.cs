namespace VoZurovaRevevo.Triple;

/// <summary>Knows the torches and their switches, in the order of their creation.</summary>
public sealed class TorchHandle : Singleton<TorchHandle>
{
    public List<EleTorch> torches { get; } = [];
    public List<EleTorchSwitch> torchSwitches { get; } = [];

    public void AddTorch(Block torch) => torches.Add((EleTorch)torch);

    public void AddTorchSwitch(Block torchSWitch) => torchSwitches.Add((EleTorchSwitch)torchSWitch);

    public List<EleTorch> GetTorchIsOn() => torches.FindAll(static torch => torch is { IsOn: true, IsDestroyed: false });

    /// <summary>Gives each switch the last torch of its code.</summary>
    public void InitSwitchTarget()
    {
        foreach (var torchSwitch in torchSwitches)
            torchSwitch.TargetTorch = torches.FindLast(torch => torch.Code == torchSwitch.Code);
    }
}
