namespace VoZurovaRevevo.Triple;

/// <summary>What is reported when the player is asked for a rating.</summary>
public sealed class UserOpinionOpenData : UserData
{
    public UserOpinionOpenData(string message, string level) =>
        (this.message, this.level, type) = (message, level, nameof(GameEnum.JSON_MESSAGE_TYPE.Open));
}
