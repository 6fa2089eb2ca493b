/// <summary>What the map remembers as long as the game runs.</summary>
public sealed class GameGlobalData : Singleton<GameGlobalData>
{
    /// <summary>Whether the game's server knows the player's state of this run.</summary>
    public bool isSendDataToServer { get; set; }

    /// <summary>The videos watched for coins in the shop.</summary>
    public int adCoinCount { get; set; }

    public bool needRefreshMapScene { get; set; }
    public bool isRefresingMapScene { get; set; }

    /// <summary>Whether no level was chosen on the map yet.</summary>
    public bool isFirstEnterMapScene { get; set; } = true;
}
