namespace ZintaroTools;

/// <summary>The list of a level's targets.</summary>
public sealed class WinTargetCtrl : Component
{
    public void SetConfig(List<N_TargetConfig> configs)
    {
    }
}
