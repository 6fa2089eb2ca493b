using System.Text.Json;

namespace ZintaroTools.Campaign;

/// <summary>
/// A folder of level files with its two lists. Every change is on the disk at once, so a command can be stopped at any time.
/// </summary>
public sealed class LevelStore(string folder)
{
    const string Ideas = "ideas.txt", Tunings = "tuned.txt";

    /// <summary>The levels of the game.</summary>
    public static LevelStore Sources => new(Folders.Levels);

    public string Folder { get; } = folder;

    /// <summary>The motif and the sentence of each level. It does not ship, so that of the game lies with the tool.</summary>
    public string IdeasFile => Path.Combine(Folder == Folders.Levels ? Folders.Campaign : Folder, Ideas);

    /// <summary>What tuning has seen of each level. It lies beside the ideas.</summary>
    public string TunedFile => Path.Combine(Path.GetDirectoryName(IdeasFile)!, Tunings);

    public IEnumerable<int> Numbers => Enumerable.Range(1, Plan.LastLevel).Where(Has);

    /// <summary>A folder to try things in. It begins as a copy of the levels of the game.</summary>
    public static LevelStore Trial(string folder)
    {
        var trial = new LevelStore(folder);
        if (File.Exists(trial.IdeasFile))
            return trial;
        Directory.CreateDirectory(folder);
        foreach (var file in Directory.GetFiles(Sources.Folder).Append(Sources.TunedFile).Append(Sources.IdeasFile).Where(File.Exists))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
        return trial;
    }

    public bool Has(int number) => File.Exists(FileOf(number));

    /// <summary>It needs a world with the catalogue.</summary>
    public N_LevelConfig Read(int number)
    {
        var text = File.ReadAllText(FileOf(number));
        var level = new N_LevelConfig(text);
        // The file tells its difficulty, but the game's reader takes it from the list.
        using var json = JsonDocument.Parse(text);
        level.baseConfig.difficultyLevelGrade = (levelDifficulty)json.RootElement.GetProperty("Base").GetProperty("12").GetInt32();
        return level;
    }

    /// <summary>Writes the level's rows in both lists, by its base settings, and then its file.</summary>
    public void Write(N_LevelConfig level)
    {
        var (number, its) = (level.id, level.baseConfig);
        var tuning = new LevelPropertyInfo(number, its.score2Star, its.score3Star, its.easyMoves, its.normalMoves, its.hardMoves,
            its.difficultyLevelGrade);
        SetRow(Path.Combine(Folder, ConfigManager.LEVEL_PROPERTY_FILE_PATH), number, tuning.ToStr());
        SetRow(Path.Combine(Folder, ConfigManager.LEVEL_RES_FILE_PATH), number, $"{number}\tlev_{number}");
        WriteWhole(FileOf(number), level.GetJsonStr());
    }

    /// <summary>The file comes last: a level is made when it has one.</summary>
    public void Write(N_LevelConfig level, Idea idea)
    {
        SetRow(IdeasFile, level.id, idea.Row(level.id));
        Write(level);
    }

    public void Write(Tuned tuned) => SetRow(TunedFile, tuned.Number, tuned.Row);

    /// <summary>Puts a row into a list whose rows begin with the number of a level and a tab.</summary>
    public static void SetRow(string file, int number, string row)
    {
        var rows = (File.Exists(file) ? File.ReadAllLines(file) : []).Where(line => line.Length > 0 && NumberOf(line) != number);
        WriteWhole(file, string.Concat(rows.Append(row).OrderBy(NumberOf).Select(line => $"{line}\n")));

        static int NumberOf(string line) => int.Parse(line.AsSpan(0, line.IndexOf('\t')));
    }

    /// <summary>Whenever it is stopped, the file is the old one or the new one.</summary>
    public static void WriteWhole(string file, string text)
    {
        File.WriteAllText($"{file}.new", text);
        File.Move($"{file}.new", file, overwrite: true);
    }

    string FileOf(int number) => Path.Combine(Folder, $"lev_{number}.json");
}
