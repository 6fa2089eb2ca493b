namespace VoZurovaRevevo.Triple;

/// <content>What is reported about the level.</content>
public sealed partial class GameManager
{
    public UserEndData UserLevelEnd { get; } = new();
}
