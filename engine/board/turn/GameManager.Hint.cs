using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>Shows a move to a player who does not find one.</content>
public sealed partial class GameManager
{
    const float UsualHintDelay = 5, FirstHintDelay = 3;

    bool allowHint;
    float hintDelay = UsualHintDelay;

    /// <summary>Whether a lesson ended before its move was made; then no hint comes until the next swipe.</summary>
    public bool HintHandShowBoo { get; set; }

    /// <summary>Whether the loop plays by itself.</summary>
    public bool testMode { get; set; }

    /// <summary>How long the loop then waits between its moves.</summary>
    public float testModeHintDelay { get; set; } = 1;

    /// <summary>Forgets the moves that were to be shown.</summary>
    public void CleanShowHint()
    {
    }

    void ResetHintDelay() => hintDelay = testMode ? testModeHintDelay : TripleEngineData.instance.openedLevel == 1 ? FirstHintDelay : UsualHintDelay;

    void CountDownHint()
    {
        if (GameMode != GameModes.Play || HintHandShowBoo)
            return;
        if (!allowHint || !IsLanded)
        {
            ResetHintDelay();
            return;
        }

        hintDelay -= Clock.Step;
        if (hintDelay > 0)
            return;
        ResetHintDelay();
        StartRoutine(ShowHint());
    }

    IEnumerator<Wait> ShowHint()
    {
        yield break;
    }
}
