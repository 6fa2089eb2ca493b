namespace VoZurovaRevevo.Triple;

/// <summary>A bag with cats that falls with the jewels.</summary>
public sealed class CatBackpackConfig : N_ItemConfig
{
    public override bool IsFallingBlock() => true;
}
