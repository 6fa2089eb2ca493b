namespace VoZurovaRevevo.Triple;

/// <content>Small questions that the engine asks about a level.</content>
public static partial class LevelHandle
{
    /// <summary>Whether the player gets the second variant of a level.</summary>
    public static bool IsABTestLevel(int id) => ConfigManager.Instance.levelABConfMan.GetsVariantB(id);

    /// <summary>Whether an obstacle has to act now; most do only after a move of the player.</summary>
    public static bool NeedAutoProcess(bool visiableMove) =>
        GameManagerSplit.HasSteps || (visiableMove && GameManagerSplit.AnswersMoves);
}
