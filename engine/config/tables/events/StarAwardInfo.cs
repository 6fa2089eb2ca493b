/// <summary>A step of the star award.</summary>
public sealed class StarAwardInfo
{
    /// <summary>The position in the table.</summary>
    public int id { get; init; }

    public uint starCount { get; init; }
    public List<GameItemConf> awardItemList { get; init; } = [];
}
