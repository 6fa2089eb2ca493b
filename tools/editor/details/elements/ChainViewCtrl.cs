namespace ZintaroTools;

/// <summary>How a chain lies over its piece.</summary>
public sealed class ChainViewCtrl : ElementForm<ChainItemConf>
{
    public FormField<ChainItemConf> displayAngleInput { get; } =
        new("Mirror", "0 as drawn, 1 mirrored", chain => chain.xSwip, (chain, value) => chain.xSwip = value)
        { Fallback = 0, Steps = new(Most: 1), Meaning = mirror => mirror == 0 ? "as drawn" : "mirrored" };

    public ChainItemConf chainConfig => Record;

    protected override FormField<ChainItemConf>[] Fields => [displayAngleInput];

    protected override string About => "Mirror: 0 as drawn, 1 mirrored left to right.";
}
