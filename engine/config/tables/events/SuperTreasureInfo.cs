/// <summary>An item in the chain of the super treasure.</summary>
public sealed class SuperTreasureInfo
{
    internal const int Free = 0, Video = -1;

    public int id { get; init; }
    public int payId { get; init; }
    public List<GameItemConf> awardList { get; init; } = [];

    public SuperTreasureType type => payId switch
    {
        Free => SuperTreasureType.free,
        Video => SuperTreasureType.ad,
        _ => SuperTreasureType.cash,
    };
}
