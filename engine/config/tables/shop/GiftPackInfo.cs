/// <summary>A pack of items.</summary>
public sealed class GiftPackInfo
{
    public int id { get; init; }
    public List<GameItemConf> itemList { get; init; } = [];

    /// <summary>The key of the pack's picture.</summary>
    public string? appearace { get; init; }
}
