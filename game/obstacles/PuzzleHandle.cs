using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Knows which pictures of a level are put together. No board has any yet.</summary>
public sealed class PuzzleHandle : Singleton<PuzzleHandle>
{
    public bool IsAllPuzzleSolved() => true;

    /// <summary>Shows the whole picture, if that was its last piece.</summary>
    public void OnPuzzleResolve(puzzelType kind, int dynamicId)
    {
    }
}
