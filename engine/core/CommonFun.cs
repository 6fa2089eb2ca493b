namespace VoZurovaRevevo.Core;

/// <summary>What the readers of tables and the undo of the editor share.</summary>
public static class CommonFun
{
    /// <summary>A text cell of a table; "0" is how its authors write "no text".</summary>
    public static string? LoadStringFromFB(string? s) => s == "0" ? "" : s;

    /// <summary>A copy that shares nothing with the level, and a number that tells levels with other contents apart.</summary>
    public static N_LevelConfig DeepClone(N_LevelConfig obj, out int hashCode)
    {
        var text = obj.GetJsonStr();
        hashCode = text.GetHashCode();
        return new N_LevelConfig(text) { UnknownElements = obj.UnknownElements };
    }
}
