namespace Zintaro.Platform;

/// <summary>What is wrong with a source of the shipped files, and where.</summary>
public readonly record struct Fault(string File, int Line, string Sentence)
{
    /// <summary>The form that editors and the build turn into a link.</summary>
    public override string ToString() => Line > 0 ? $"{File}({Line}): error: {Sentence}" : $"{File}: error: {Sentence}";
}
