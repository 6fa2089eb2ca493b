namespace Zintaro.Games;

static class Comparison
{
    /// <summary>So many games are described.</summary>
    const int Most = 10;

    /// <returns>Whether all games are the same.</returns>
    public static bool Print(string here, string there, string commit)
    {
        var games = Directory.GetFiles(here).Select(static file => Path.GetFileName(file)).Where(game => File.Exists(Path.Combine(there, game))).Order(StringComparer.Ordinal).ToList();
        var changed = games.FindAll(game => !File.ReadAllBytes(Path.Combine(here, game)).AsSpan().SequenceEqual(File.ReadAllBytes(Path.Combine(there, game))));
        foreach (var game in changed.Take(Most))
        {
            var (now, before) = File.ReadLines(Path.Combine(here, game)).Zip(File.ReadLines(Path.Combine(there, game))).First(static pair => pair.First != pair.Second);
            Console.WriteLine($"""
                Level and seed {Path.GetFileNameWithoutExtension(game).TrimStart('0')} differ first at
                  step {Apart(now, before)} (here)
                  step {Apart(before, now)} ({commit})
                """);
        }

        Console.WriteLine(changed.Count == 0 ? $"All {games.Count} games are as at {commit}." : $"{changed.Count} of {games.Count} games differ from {commit}: compare {here} and {there}.");
        return changed.Count == 0;
    }

    /// <summary>A line without the changes that the other one has in the same step.</summary>
    static string Apart(string line, string other)
    {
        var (changes, others) = (line.Split(": ", 2), other.Split(": ", 2));
        return changes[0] != others[0] ? line : $"{changes[0]}: {string.Join(", ", changes[^1].Split(", ").Except(others[^1].Split(", ")).DefaultIfEmpty("nothing else"))}";
    }
}
