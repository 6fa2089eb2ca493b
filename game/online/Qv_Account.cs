/// <summary>Who the player is for the game's server.</summary>
public sealed class Qv_Account : Singleton<Qv_Account>
{
    /// <summary>-1 before the first login.</summary>
    public long guestID { get; set; } = -1;

    public Qv_PlayerInfo playerInfo { get; } = new();
}
