/// <summary>Asks the header to collect the obstacle that it is on, when the obstacle or one of its clips says so.</summary>
public sealed class FlySelfCollect : Qv_FlySelfCollect
{
    protected override bool HoldsTurn(string collectName) => base.HoldsTurn(collectName) || collectName == nameof(TargetType.CatBackpack);
}
