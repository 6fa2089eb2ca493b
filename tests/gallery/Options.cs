namespace Zintaro.Gallery;

/// <summary>What stands behind the scene's name when the gallery is started.</summary>
static class Options
{
    /// <summary>The word behind <paramref name="name"/>, if it was given.</summary>
    public static string? Find(string name)
    {
        var words = Environment.GetCommandLineArgs();
        return Array.IndexOf(words, name) is var at and >= 0 && at + 1 < words.Length ? words[at + 1] : null;
    }
}
