namespace ZintaroTools.Campaign;

/// <summary>What the list of ideas notes of a level.</summary>
public sealed record Idea(string Motif, string Outline, string Elements, string Sentence)
{
    /// <summary>Stands for the motif of a level that has none.</summary>
    public const string ByHand = "by hand";

    public bool IsComposed => Motif != ByHand;

    /// <summary>Reads a list: number, motif, outline, elements and sentence, with tabs between them.</summary>
    public static Dictionary<int, Idea> ReadList(string file) => SourceLine.Read(file).Where(line => !line.IsEmpty)
        .Select(line => line.Text.Split('\t') is [var number, var motif, var outline, var elements, var sentence]
            ? KeyValuePair.Create(line.Number(number), new Idea(motif, outline, elements, sentence))
            : throw line.Fault("a row has number, motif, outline, elements and sentence, with tabs between them"))
        .ToDictionary();

    public string Row(int number) => $"{number}\t{Motif}\t{Outline}\t{Elements}\t{Sentence}";

    public bool Repeats(Idea other) => IsComposed && (Motif, Outline, Elements) == (other.Motif, other.Outline, other.Elements);
}
