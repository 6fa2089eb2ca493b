using System.Diagnostics;

namespace Zintaro.Games;

/// <summary>Plays games as they went at a commit, in a checkout of its own. What it played it keeps, for the next comparison.</summary>
sealed class OtherCommit(string sources, string commit)
{
    public string Name { get; } = Git(sources, "rev-parse", "--short", $"{commit}^{{commit}}");

    /// <returns>The folder of the games.</returns>
    public string Play()
    {
        var played = Path.Combine(sources, "artifacts", "games", Name);
        if (Directory.Exists(played))
            return played;

        var checkout = Directory.CreateTempSubdirectory("zintaro-games-").FullName;
        Git(sources, "worktree", "add", "--detach", checkout, Name);
        try
        {
            // Only what has changed since is packed again.
            Copy(Path.Combine(sources, "artifacts", "content"), Path.Combine(checkout, "artifacts", "content"));
            var unfinished = played + ".part";
            Run(checkout, "dotnet", ["run", "--project", "tests/games", "--", "--to", unfinished]);
            Directory.Move(unfinished, played);
            return played;
        }
        finally
        {
            Git(sources, "worktree", "remove", "--force", checkout);
        }
    }

    static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    static string Git(string folder, params string[] arguments) => Run(folder, "git", arguments, listens: true).Trim();

    static string Run(string folder, string program, string[] arguments, bool listens = false)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { WorkingDirectory = folder, RedirectStandardOutput = listens })!;
        var said = listens ? process.StandardOutput.ReadToEnd() : "";
        process.WaitForExit();
        return process.ExitCode == 0 ? said : throw new InvalidOperationException($"{program} {string.Join(' ', arguments)} failed.");
    }
}
