/// <summary>The award of a place in the crown ranking.</summary>
public sealed class CrownGroupAwardInfo
{
    public required GameItemConf info { get; init; }
}
