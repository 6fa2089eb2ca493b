/// <summary>The levels that go on after the last one, and their crowns. None is drawn yet.</summary>
public sealed class LoopLevelData
{
    public int curLevelID { get; set; } = -1;
    public int curLevelIndex { get; set; }
    public int curLevelDifficulty { get; set; }
    public int curPoolIndex { get; set; }
    public int poolIndexEntered { get; set; }
    public int loopCount { get; set; }
    public int crownCount { get; set; }

    public int GetCurMaxMoves() => 30;

    public float GetCurScoreMul() => 1;

    /// <summary>Books a win.</summary>
    public void CompletLevel(int levelStars) => curLevelIndex++;
}
