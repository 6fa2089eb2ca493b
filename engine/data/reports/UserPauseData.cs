namespace VoZurovaRevevo.Triple;

/// <summary>What is reported when the player leaves the program during a level, and comes back.</summary>
public sealed class UserPauseData : UserData
{
    /// <inheritdoc cref="UserStartData.key"/>
    public string key { get; set; } = "";
}
