/// <summary>What the server last said about the player. A rank of 0 is none.</summary>
public sealed class ServerGameData : Singleton<ServerGameData>
{
    public int starRank { get; set; }

    public int curCrownGroupRank { get; set; }

    /// <summary>The round of the crown groups; null until the server has answered.</summary>
    public ServerActivityData? crownGroupActivityData { get; set; }

    /// <summary>The oldest version that may play loop levels.</summary>
    public Version RequiredVersion { get; set; } = new(0, 0);

    /// <summary>False without a network. The local server needs none.</summary>
    public bool IsReachable { get; set; } = true;
}
