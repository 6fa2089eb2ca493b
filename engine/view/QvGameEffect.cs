namespace VoZurovaRevevo.Triple;

/// <summary>The effects of blasts. Rules wait for some of them, and those last as long without pictures.</summary>
public static class QvGameEffect
{
    const float FuseOfBomb = 0.5f, FuseOfCombinedBomb = 0.85f;

    /// <summary>Shows the beam of a line blaster; null when there is no picture of it.</summary>
    public static LineEffectControl? AddSilverBeams(int column, int row, bool isHorizontal, string color, bool ShowBomb, bool SoundOn) => null;

    /// <summary>Shows a matched bomb until it goes off.</summary>
    public static IEnumerator<Wait> AddBombExplosion(int column, int row, string color)
    {
        yield return Wait.Seconds(FuseOfBomb);
    }

    /// <summary>Shows two bombs that became one until they go off.</summary>
    public static IEnumerator<Wait> AddCombineBombExplosion(int column, int row, string color)
    {
        yield return Wait.Seconds(FuseOfCombinedBomb);
    }

    /// <summary>Shows on the edge of a cell that its piece moves.</summary>
    public static void AddSwipe(Qv_Jewel jewel, int col, int row)
    {
    }

    /// <summary>A missile that leaves its piece; null when there is no picture of it.</summary>
    public static SceneObject? AddMissile(string color, System.Numerics.Vector3 place) => null;

    /// <summary>The flying bomb that leaves a piece; null when there is no picture of it.</summary>
    public static SceneObject? AddFlyTNT(Qv_Jewel jewel) => null;
}
