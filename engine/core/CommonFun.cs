namespace VoZurovaRevevo.Core;

/// <summary>What the readers of tables and the undo of the editor share.</summary>
public static class CommonFun
{
    /// <summary>A text cell of a table; "0" is how its authors write "no text".</summary>
    public static string? LoadStringFromFB(string? s) => s == "0" ? "" : s;
}
