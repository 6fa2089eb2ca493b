namespace VoZurovaRevevo.Triple;

/// <summary>A block that falls with the jewels.</summary>
public sealed class DropBlcokConfig : N_ItemConfig
{
    public override bool IsFallingBlock() => true;
}
