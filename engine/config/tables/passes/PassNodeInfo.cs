/// <summary>A node of a track: the items it asks for, and what it gives to everybody and to holders of the pass.</summary>
public abstract class PassNodeInfo
{
    public int index { get; init; }

    /// <summary>The items collected since the track began that complete the node.</summary>
    public int needCount { get; init; }

    /// <summary>Where the node before it ended.</summary>
    public int startCount { get; set; }

    /// <summary>The items that the node itself asks for.</summary>
    public int fragmentNum { get; set; }

    public List<GameItemConf> normalAwardInfo { get; init; } = [];
    public List<GameItemConf> vipAwardInfo { get; init; } = [];
}
