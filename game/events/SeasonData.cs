/// <summary>The player's way through the season pass.</summary>
public sealed class SeasonData
{
    /// <summary>Whether the player bought the season's better half.</summary>
    public bool isVip { get; set; }
}
