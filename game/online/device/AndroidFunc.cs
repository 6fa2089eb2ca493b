/// <summary>What a phone's package manager would be asked. Here the game knows it itself.</summary>
public static class AndroidFunc
{
    /// <summary>What hosts the running game.</summary>
    public static World GetCurrentActivity() => World.Current;

    public static int GetVersionCode() => GameConfig.Instance.version;
}
