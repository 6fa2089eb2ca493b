/// <summary>What the server last said about the player. A rank of 0 is none.</summary>
public sealed class ServerGameData : Singleton<ServerGameData>
{
    public int starRank { get; set; }

    public int curCrownGroupRank { get; set; }
}
