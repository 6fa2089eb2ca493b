namespace VoZurovaRevevo.Triple;

/// <summary>What the engine must know of the automatic tester, which lives in the tools under the same name.</summary>
public sealed class AutoTestRobot : Singleton<AutoTestRobot>
{
    bool _testing, _isRuntime, _isDropEffectGem;

    /// <summary>Whether the tester plays the level.</summary>
    public static bool testing
    {
        get => Instance._testing;
        set => Instance._testing = value;
    }

    /// <summary>Whether it plays the shipped levels, not those of the editor.</summary>
    public static bool isRuntime
    {
        get => Instance._isRuntime;
        set => Instance._isRuntime = value;
    }

    /// <summary>Whether some of the new jewels come as special pieces, to make the test shorter.</summary>
    public static bool isDropEffectGem
    {
        get => Instance._isDropEffectGem;
        set => Instance._isDropEffectGem = value;
    }
}
