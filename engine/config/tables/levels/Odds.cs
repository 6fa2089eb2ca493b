namespace VoZurovaRevevo.Triple;

/// <summary>Draws how hard a level will be.</summary>
static class Odds
{
    /// <summary>A difficulty by its weight; hard when all weights are 0.</summary>
    public static int DrawDifficulty(int easy, int normal, int hard)
    {
        var all = easy + normal + hard;
        var drawn = all > 0 ? World.Current.Random.Range(0, all) : 0;
        if (drawn < easy)
            return (int)GameEnum.levelDifficulty.easy;
        return (int)(drawn < easy + normal ? GameEnum.levelDifficulty.normal : GameEnum.levelDifficulty.hard);
    }
}
