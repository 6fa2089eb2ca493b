namespace VoZurovaRevevo.Triple;

/// <summary>Questions that the player's data ask the game. Start-up fills the slots.</summary>
public sealed class GameDelegate : Singleton<GameDelegate>
{
    Func<bool>? _dailyTaskCanOpen;

    /// <summary>Is told the state of the toggle of a message box, when that is confirmed.</summary>
    public delegate void clickOkDelegate(bool toggle);

    /// <summary>Whether the player has daily tasks.</summary>
    public static Func<bool>? DailyTaskCanOpen
    {
        get => Instance._dailyTaskCanOpen;
        set => Instance._dailyTaskCanOpen = value;
    }
}
