namespace VoZurovaRevevo.Triple;

/// <summary>Knows which pictures of a level are put together. A picture is the pieces of one kind and one number.</summary>
/// <remarks>It does not see a piece under a cloud, leaves or a chain, so such a piece holds nothing back.</remarks>
public sealed class PuzzleHandle : Singleton<PuzzleHandle>
{
    /// <summary>True also for a picture that is not on the board.</summary>
    public bool IsPuzzleSolved(puzzelType t, int dynamicId) => !HasUnresolved((t, dynamicId));

    public bool IsAllPuzzleSolved() => !HasUnresolved(null);

    public void RevealPuzzles(puzzelType t, int dynameicId)
    {
        if (GameManager.current?.level is not { } level)
            return;
        for (var c = 0; c < level.Columns; c++)
            for (var r = 0; r < level.Rows; r++)
                if (level.GetBlockAtLocation(c, r) is ElePuzzle piece && piece.Picture == (t, dynameicId))
                    piece.Reveal();
    }

    /// <summary>Shows the whole picture, if that was its last piece.</summary>
    public void OnPuzzleResolve(puzzelType t, int dynameicId)
    {
        if (IsPuzzleSolved(t, dynameicId))
            RevealPuzzles(t, dynameicId);
    }

    static bool HasUnresolved((puzzelType, int)? picture)
    {
        if (GameManager.current?.level is not { } level)
            return false;
        for (var c = 0; c < level.Columns; c++)
            for (var r = 0; r < level.Rows; r++)
                if (level.GetBlockAtLocation(c, r) is ElePuzzle piece && (picture is null || piece.Picture == picture) && !piece.IsResolved())
                    return true;
        return false;
    }
}
