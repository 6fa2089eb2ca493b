/// <summary>Statistics of the game. Nobody gathers them here, so they stand in the log.</summary>
public static class FireBaseWarp
{
    public static void ExceptionLogEvent(int id) => World.Current.Log.Info($"m4_exception id={id}");
}
