/// <summary>The last win that the turtle race was told of, stored until it has answered: the program may end before.</summary>
static class UntoldWin
{
    const string Key = "turtle_untold_win";

    /// <param name="level">The level that was won, as the race was told it.</param>
    /// <param name="before">The levels that the player had won in the race before.</param>
    public static void Keep(int level, int before) => PrefsWrap.SetString(Key, $"{level} {before}");

    public static (int Level, int Before)? Read() => PrefsWrap.GetString(Key).Split(' ') is [var level, var before]
        ? (ZtUtil.StrToInteger(level, 0), ZtUtil.StrToInteger(before, 0))
        : null;

    public static void Forget()
    {
        PrefsWrap.Delete(Key);
        PrefsWrap.Save();
    }
}
