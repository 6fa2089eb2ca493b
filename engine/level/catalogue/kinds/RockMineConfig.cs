namespace VoZurovaRevevo.Triple;

/// <summary>A bomb of rock that falls with the jewels.</summary>
public sealed class RockMineConfig : N_ItemConfig
{
    public override bool IsFallingBlock() => true;
}
