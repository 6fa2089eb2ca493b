namespace VoZurovaRevevo.Triple;

/// <summary>What is reported when the game starts.</summary>
public sealed class UserLoginData : UserData
{
    /// <summary>"1" for a player who is signed in to a social network, else "0".</summary>
    public string fblogin { get; set; } = "";
}
