/// <summary>The awards of a place in the turtle contest.</summary>
public sealed class TurtleContestInfo
{
    public int Floor { get; init; }
    public List<GameItemConf> awardItemList { get; init; } = [];
}
