using System.Text;

namespace Zintaro.Content;

/// <summary>Splits a sheet into rows and cells. Lines that begin with # and empty lines are left out.</summary>
public static class Csv
{
    public static IEnumerable<CsvRow> Read(string text, string file)
    {
        text = text.TrimStart('\uFEFF').ReplaceLineEndings("\n");
        for (int at = 0, line = 1; at < text.Length;)
        {
            if (text[at] is '#' or '\n')
            {
                var end = text.IndexOf('\n', at);
                at = end < 0 ? text.Length : end + 1;
                line++;
                continue;
            }

            var start = line;
            var cells = new List<string?>();
            do
                cells.Add(at < text.Length && text[at] == '"' ? Quoted(text, file, ref at, ref line) : Plain(text, ref at));
            while (Take(text, ',', ref at));

            if (at < text.Length && !Take(text, '\n', ref at))
                throw new FaultException(file, line, $"after the closing quote stands '{text[at]}' where a comma belongs");
            line++;
            yield return new CsvRow(start, cells);
        }
    }

    static string? Plain(string text, ref int at)
    {
        var start = at;
        while (at < text.Length && text[at] is not (',' or '\n'))
            at++;
        return at == start ? null : text[start..at];
    }

    static string Quoted(string text, string file, ref int at, ref int line)
    {
        var start = line;
        var cell = new StringBuilder();
        at++;
        while (true)
        {
            var end = text.IndexOf('"', at);
            if (end < 0)
                throw new FaultException(file, start, "a quote is opened and never closed");
            cell.Append(text, at, end - at);
            line += text.AsSpan(at, end - at).Count('\n');
            at = end + 1;
            if (!Take(text, '"', ref at))
                return cell.ToString();
            cell.Append('"');
        }
    }

    static bool Take(string text, char wanted, ref int at)
    {
        if (at >= text.Length || text[at] != wanted)
            return false;
        at++;
        return true;
    }
}
