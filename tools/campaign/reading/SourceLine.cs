namespace ZintaroTools.Campaign;

/// <summary>A line of the plan or the library, which knows where it stands.</summary>
public sealed record SourceLine(string File, int Row, string Text)
{
    public bool IsEmpty => Text.Length == 0;

    /// <summary>Its first word, and all that follows.</summary>
    public (string Key, string Value) Words =>
        Text.Split(' ', 2, StringSplitOptions.TrimEntries) is [var key, var rest] ? (key, rest) : (Text, "");

    public static IEnumerable<SourceLine> Read(string file) => Split(file, System.IO.File.ReadAllText(file));

    /// <summary>The lines of a text, without what follows a #.</summary>
    public static IEnumerable<SourceLine> Split(string file, string text) => text.Split('\n').Index()
        .Where(line => !line.Item.TrimStart().StartsWith('#'))
        .Select(line => new SourceLine(file, line.Index + 1, line.Item.Split('#')[0].Trim()));

    public static string[] List(string text, char between = ',') =>
        text.Split(between, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    public SourceException Fault(string sentence) => new($"{File}({Row}): error: {sentence}");

    public int Number(string word) => int.TryParse(word, out var number) ? number : throw Fault($"\"{word}\" is no number");

    public Element Element(string name) => Elements.Find(name) ?? throw Fault($"there is no element \"{name}\"");

    public T Word<T>(string word) where T : struct, Enum =>
        word.All(char.IsLetter) && Enum.TryParse<T>(word, ignoreCase: true, out var value)
        ? value
        : throw Fault($"\"{word}\" is none of {string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant()}");
}
