using Zintaro.Qa;

namespace ZintaroTools;

/// <summary>The folder of a run's results. Two names in it are the run's; nothing else is touched, and no link is followed.</summary>
public sealed class ResultFolder(string path)
{
    public string Root { get; } = Path.GetFullPath(path);

    public string LogPath => Path.Combine(Root, ILevelTester.ResultFile);

    /// <summary>Holds a picture or a text for each level that had a failed attempt.</summary>
    public string PicPath => Path.Combine(Root, "ErrorScreenShot");

    /// <summary>Whether an exception tells that a file or folder is out of reach.</summary>
    public static bool IsFault(Exception e) => e is IOException or UnauthorizedAccessException;

    /// <summary>Makes sure that results can be written. Those of the last run stay.</summary>
    public void Open()
    {
        Directory.CreateDirectory(Root);
        Append([]);
    }

    /// <summary>Takes away what the last run left, and begins the result file.</summary>
    public void Clear()
    {
        // Of a link to a folder, here or further in, this deletes only the link.
        if (Directory.Exists(PicPath))
            Directory.Delete(PicPath, recursive: true);
        Begin();
    }

    /// <summary>Makes an empty result file, and the folder of the pictures unless it is there.</summary>
    public void Begin()
    {
        Directory.CreateDirectory(Root);
        File.Delete(LogPath);
        if (!Directory.Exists(PicPath))
            File.Delete(PicPath);
        Directory.CreateDirectory(PicPath);
        Append([]);
    }

    public void Append(IEnumerable<string> lines) => File.AppendAllText(LogPath, string.Concat(lines.Select(static line => $"{line}\n")));

    public string FailurePath(int level, string extension) => Path.Combine(PicPath, $"{level}.{extension}");
}
