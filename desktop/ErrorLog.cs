namespace Zintaro.Desktop;

/// <summary>Keeps the warnings and errors of each start in the player's folder, with the stacks that the console leaves out.</summary>
static class ErrorLog
{
    public const string FileName = "errors.log";

    /// <summary>In bytes. Once the file is longer, the next start that has an error begins it anew.</summary>
    public const int Limit = 1 << 20;

    /// <summary>In one start. What went wrong first tells the most, so the later lines are left out.</summary>
    public const int MostLines = 100;

    /// <summary>Touches no file before something goes wrong, and keeps each line once, however often it comes.</summary>
    public static void Follow(World world)
    {
        // A tool's folder may end with it.
        if (!world.Files.Lasting)
            return;
        var path = Path.Combine(world.Files.DataFolder, FileName);
        var version = typeof(ErrorLog).Assembly.GetName().Version!.ToString(3);
        var known = new HashSet<LogLine>();
        world.Log.Written += line =>
        {
            if (line.Level == LogLevel.Log || known.Count == MostLines || !known.Add(line))
                return;
            try
            {
                if (known.Count == 1 && new FileInfo(path) is { Exists: true, Length: > Limit })
                    File.Delete(path);
                File.AppendAllLines(path, [$"{DateTime.Now:s} {version} {line.Level}: {DebugWrap.Plain(line.Text)}", line.Stack, ""]);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                // The game goes on without the line.
            }
        };
    }
}
