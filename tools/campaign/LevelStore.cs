using System.Text.Json;

namespace ZintaroTools.Campaign;

/// <summary>A folder of level files with its two lists. Every change is on the disk at once, so a command can be stopped at any time.</summary>
public sealed class LevelStore(string folder)
{
    public string Folder { get; } = folder;

    public IEnumerable<int> Numbers => Enumerable.Range(1, Plan.LastLevel).Where(Has);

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
        var tuning = new LevelPropertyInfo(number, its.score2Star, its.score3Star, its.easyMoves, its.normalMoves, its.hardMoves, its.difficultyLevelGrade);
        SetRow(Path.Combine(Folder, ConfigManager.LEVEL_PROPERTY_FILE_PATH), number, tuning.ToStr());
        SetRow(Path.Combine(Folder, ConfigManager.LEVEL_RES_FILE_PATH), number, $"{number}\tlev_{number}");
        WriteWhole(FileOf(number), level.GetJsonStr());
    }

    /// <summary>Puts a row into a list whose rows begin with the number of a level and a tab.</summary>
    public static void SetRow(string file, int number, string row)
    {
        var rows = (File.Exists(file) ? File.ReadAllLines(file) : []).Where(line => line.Length > 0 && NumberOf(line) != number);
        WriteWhole(file, string.Concat(rows.Append(row).OrderBy(NumberOf).Select(line => $"{line}\n")));

        static int NumberOf(string line) => int.Parse(line.AsSpan(0, line.IndexOf('\t')));
    }

    static void WriteWhole(string file, string text)
    {
        File.WriteAllText($"{file}.new", text);
        File.Move($"{file}.new", file, overwrite: true);
    }

    string FileOf(int number) => Path.Combine(Folder, $"lev_{number}.json");
}
