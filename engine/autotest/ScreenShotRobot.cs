namespace VoZurovaRevevo.Triple;

/// <summary>What the engine must know of the tool that takes pictures of levels, which lives in the tools under the same name.</summary>
public sealed class ScreenShotRobot : Singleton<ScreenShotRobot>
{
    bool _cuting;

    /// <summary>Whether the tool takes a picture of the level.</summary>
    public static bool cuting
    {
        get => Instance._cuting;
        set => Instance._cuting = value;
    }
}
