using System.Globalization;

namespace Zintaro.Platform;

/// <summary>Knows which source each shipped file was packed from, so that a fault in a row can name the line that causes it.</summary>
public sealed class ContentSources
{
    /// <summary>The list that the packer leaves among the shipped files: name, source, key, places of the rows, checksum.</summary>
    public const string ListName = "packed.txt";

    readonly Dictionary<string, (string Source, string Rows)> _files = [];

    public ContentSources(string list)
    {
        foreach (var line in list.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = line.Split('\t');
            _files[parts[0]] = (parts[1], parts[3]);
        }
    }

    /// <summary>A fault in a row of a table, counted from 0.</summary>
    public Fault InRow(string file, int row, string sentence)
    {
        if (!_files.TryGetValue(file, out var known))
            return new Fault(file, row + 1, sentence);
        var (sheet, line) = ReadPlaces(known.Rows).ElementAtOrDefault(row);
        return new Fault(sheet ?? known.Source, line, sentence);
    }

    /// <summary>A fault in a line of a file that ships as it was written, or in the file as a whole when the line is 0.</summary>
    public Fault InLine(string file, int line, string sentence) =>
        new(_files.TryGetValue(file, out var known) ? known.Source : file, line, sentence);

    /// <summary>Writes where the rows of a table stand, as in "a.csv:2-40,42;b.csv:2".</summary>
    public static string Places(IEnumerable<(string Sheet, int Line)> rows) =>
        string.Join(';', rows.GroupBy(row => row.Sheet, row => row.Line).Select(sheet => $"{sheet.Key}:{Runs([.. sheet])}"));

    static string Runs(IReadOnlyList<int> lines)
    {
        var runs = new List<string>();
        for (int from = 0, to; from < lines.Count; from = to)
        {
            for (to = from + 1; to < lines.Count && lines[to] == lines[to - 1] + 1;)
                to++;
            runs.Add(to == from + 1 ? $"{lines[from]}" : $"{lines[from]}-{lines[to - 1]}");
        }

        return string.Join(',', runs);
    }

    static IEnumerable<(string? Sheet, int Line)> ReadPlaces(string places)
    {
        foreach (var sheet in places.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(sheet => sheet.Split(':')))
        {
            foreach (var run in sheet[1].Split(','))
            {
                var ends = Array.ConvertAll(run.Split('-'), end => int.Parse(end, CultureInfo.InvariantCulture));
                for (var line = ends[0]; line <= ends[^1]; line++)
                    yield return (sheet[0], line);
            }
        }
    }
}
