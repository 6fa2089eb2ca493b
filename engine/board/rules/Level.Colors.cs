namespace VoZurovaRevevo.Triple;

/// <content>The colours that are planned for the cells while the board is mixed.</content>
public sealed partial class Level
{
    public string?[,] colorChache { get; } = new string?[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];

    /// <summary>The colour that is planned for a cell, if any is.</summary>
    public static string? GetColorInCache(int c, int r, string?[,] cache) => IsOnGrid(c, r) ? cache[c, r] : null;

    public void SetColorToCache(int c, int r, string color)
    {
        if (IsOnGrid(c, r))
            colorChache[c, r] = color;
    }

    public void ResetColorCache() => Array.Clear(colorChache);
}
