/// <summary>What the game tells and asks its server. There is none yet, so it stands in the log.</summary>
public static class ServerEventProcess
{
    public static void RequestServerActivityData() => Report("activity data");

    public static void SendGameInfoToServer() => Report("game info");

    public static void SendStarCountToServer() => Report("star count");

    public static void SendTurtleContestProgress(int levelId) => Report($"turtle contest {levelId}");

    static void Report(string what) => World.Current.Log.Info($"server {what}");
}
