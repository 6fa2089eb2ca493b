using ZintaroEngine;

/// <summary>A sector of the lucky wheel.</summary>
public sealed class LuckySpinConf
{
    public required LuckySpinFlatBuf flatBuf { get; init; }
    public List<GameItemConf> awardInfo { get; init; } = [];
}
