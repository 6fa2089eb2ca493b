using System.Globalization;

namespace Zintaro.Platform;

/// <summary>Knows which source each shipped file was packed from, so that a fault in a row can name the line that causes it.</summary>
public sealed class ContentSources
{
    /// <summary>The list that the packer leaves among the shipped files: name, source, key, lines of the rows.</summary>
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
    public Fault InRow(string file, int row, string sentence) => _files.TryGetValue(file, out var known)
        ? new Fault(known.Source, LineOf(known.Rows, row), sentence)
        : new Fault(file, row + 1, sentence);

    /// <summary>A fault in a line of a file that ships as it was written, or in the file as a whole when the line is 0.</summary>
    public Fault InLine(string file, int line, string sentence) =>
        new(_files.TryGetValue(file, out var known) ? known.Source : file, line, sentence);

    /// <summary>Joins the lines of rows to runs, as in "2-40,42".</summary>
    public static string Runs(IReadOnlyList<int> lines)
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

    static int LineOf(string runs, int row)
    {
        foreach (var run in runs.Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            var ends = run.Split('-');
            var (from, to) = (int.Parse(ends[0], CultureInfo.InvariantCulture), int.Parse(ends[^1], CultureInfo.InvariantCulture));
            if (row <= to - from)
                return from + row;
            row -= to - from + 1;
        }

        return 0;
    }
}
