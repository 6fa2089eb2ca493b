namespace VoZurovaRevevo.Triple;

/// <summary>Soil belongs to an area that breaks as a whole.</summary>
public sealed class SoilItemConfig : N_ItemConfig
{
    public override int GetSoilIndex() => dynamicValue is EleSoilDynamicInfo soil ? soil.index : -1;
}
