/// <summary>Statistics of the game. Nobody gathers them here, so they stand in the log.</summary>
public static class FireBaseWarp
{
    public static void LogEvent(string eventName) => World.Current.Log.Info(eventName);

    public static void GameLogEvent(int id, int level) => LogEvent($"m4_action_mark id={id:00000} lv={level:00000}");

    public static void ExceptionLogEvent(int id) => LogEvent($"m4_exception id={id}");

    /// <summary>What the player does with a level. It is not recorded.</summary>
    public static void FireBaseLogEvent_string(string eventName, int id, string value)
    {
    }
}
