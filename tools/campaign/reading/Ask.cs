namespace ZintaroTools.Campaign;

/// <summary>A target of a motif.</summary>
/// <param name="Letter">The slot whose element it asks for; with <paramref name="IsColour"/> the one whose colour, if any.</param>
/// <param name="Amount">Null for all that are on the board, or what is usual.</param>
public sealed record Ask(char? Letter, bool IsColour = false, int? Amount = null)
{
    /// <summary>Reads <c>W</c>, <c>colour</c> or <c>colour of J</c>, each with or without an amount.</summary>
    public static Ask Read(SourceLine line, string text)
    {
        var words = SourceLine.List(text, ' ');
        int? amount = int.TryParse(words[^1], out var number) ? number : null;
        return words[..(amount is null ? ^0 : ^1)] switch
        {
            [[var letter]] => new(letter, Amount: amount),
            ["colour"] => new(null, IsColour: true, amount),
            ["colour", "of", [var letter]] => new(letter, IsColour: true, amount),
            _ => throw line.Fault($"\"{text}\" is no target: write W, W 12, colour, colour 30 or colour of W"),
        };
    }
}
